import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { DismissButton } from './DismissButton';
import { Feedback } from './Feedback';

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

export function WarningBanner(props: WarningBannerProps) {
  const { title, description, state, hideStatusIcon = false, action } = props;
  const { colors, spacing } = useKvadra().theme;
  const { left, right } = useSafeAreaInsets();
  const look = looks[state] ?? looks.attention;
  const place = { alignSelf: 'center', marginLeft: spacing.S } as const;
  return (
    <View
      style={{
        flexDirection: 'row',
        paddingVertical: spacing.M,
        paddingLeft: left || spacing.M,
        paddingRight: right || spacing.M,
        backgroundColor: colors[look.background],
      }}
    >
      <View style={{ flex: 1 }}>
        <Feedback title={title} description={description} state={state} hideIcon={hideStatusIcon} />
      </View>
      {action?.variant === 'dismiss' && (
        <DismissButton background="bg-neutral-secondary" onPress={action.onPress} style={place} />
      )}
      {action && action.variant !== 'dismiss' && (
        <Pressable
          feedback="fade"
          aria-label={getString('generic_read_more')}
          onPress={() => action.onPress()}
          style={place}
        >
          <UIIcon name="RightIcon" size="M" fill={colors[look.arrow]} />
        </Pressable>
      )}
    </View>
  );
}
