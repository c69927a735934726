import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { type Elements, View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';

export interface DismissableButtonRowProps {
  children: Elements;
  onPressDismiss?: () => void;
  /** Lays the cross over the block's corner instead of beside it. */
  positionAboslute?: boolean;
  neutralState?: boolean;
}

const side = 20;

export function DismissableButtonRow(props: DismissableButtonRowProps) {
  const { children, onPressDismiss, positionAboslute = false, neutralState = true } = props;
  const { colors, radii, spacing } = useKvadra().theme;
  const background = colors[neutralState ? 'bg-neutral-quaternary_mod' : 'bg-neutral-secondary'];
  const place = positionAboslute
    ? ({ position: 'absolute', top: 0, right: 0, margin: spacing.M } as const)
    : { marginLeft: spacing.S };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start' }}>
      <View style={{ flexGrow: 1, flexShrink: 1 }}>{children}</View>
      <Pressable
        aria-label={getString('generic_close')}
        onPress={onPressDismiss}
        style={[
          { width: side, height: side, borderRadius: radii.L, backgroundColor: background },
          { alignItems: 'center', justifyContent: 'center' },
          place,
        ]}
      >
        <UIIcon name="RemoveIcon" size="S" fill="fg-neutral-secondary" />
      </Pressable>
    </View>
  );
}
