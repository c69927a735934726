import { type Elements, View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { DismissButton } from './DismissButton';

export interface DismissableButtonRowProps {
  children: Elements;
  onPressDismiss?: () => void;
  /** Lays the cross over the block's corner instead of beside it. */
  positionAboslute?: boolean;
  neutralState?: boolean;
}

export function DismissableButtonRow(props: DismissableButtonRowProps) {
  const { children, onPressDismiss, positionAboslute = false, neutralState = true } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start' }}>
      <View style={{ flexGrow: 1, flexShrink: 1 }}>{children}</View>
      <DismissButton
        background={neutralState ? 'bg-neutral-quaternary_mod' : 'bg-neutral-secondary'}
        onPress={onPressDismiss}
        style={
          positionAboslute
            ? { position: 'absolute', top: 0, right: 0, margin: spacing.M }
            : { marginLeft: spacing.S }
        }
      />
    </View>
  );
}
