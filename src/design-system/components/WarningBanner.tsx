import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { TitleDescriptionText } from './TitleDescriptionText';

type State = 'success' | 'info' | 'warning' | 'critical' | 'attention';

export interface WarningBannerProps {
  title?: string;
  description: string;
  state: State;
  hideStatusIcon?: boolean;
  /** "dismiss" gives a cross, any other variant an arrow. */
  action?: { variant: string; onPress: () => void };
}

const looks: Record<State, { background: ColorToken; arrow: ColorToken }> = {
  critical: { background: 'bg-critical-primary', arrow: 'fg-critical-primary' },
  info: { background: 'bg-info-primary', arrow: 'fg-info-primary' },
  success: { background: 'bg-success-primary', arrow: 'fg-success-primary' },
  warning: { background: 'bg-warning-primary', arrow: 'fg-warning-primary' },
  attention: { background: 'bg-attention-primary', arrow: 'fg-neutral-primary' },
};

export function WarningBanner({ title, description, state, action }: WarningBannerProps) {
  const { colors, spacing } = useKvadra().theme;
  const { left, right } = useSafeAreaInsets();
  const look = looks[state] ?? looks.attention;
  return (
    <View
      style={[
        { flexDirection: 'row', padding: spacing.M, backgroundColor: colors[look.background] },
        { paddingLeft: left || spacing.M, paddingRight: right || spacing.M },
      ]}
    >
      <View style={{ flex: 1 }}>
        <TitleDescriptionText title={title} description={description} />
      </View>
      {action && (
        <Pressable
          aria-label={
            action.variant === 'dismiss' ? getString('generic_close') : getString('generic_read_more')
          }
          onPress={action.onPress}
          style={{ alignSelf: 'center', marginLeft: spacing.S }}
        >
          <UIIcon
            name={action.variant === 'dismiss' ? 'RemoveIcon' : 'RightIcon'}
            size="M"
            fill={look.arrow}
          />
        </Pressable>
      )}
    </View>
  );
}
