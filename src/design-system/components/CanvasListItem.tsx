import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { LoadingText, Text, type TextLook } from './Text';
import { labelBesideValue } from './textLayout';

export interface CanvasListItemProps {
  textLeft?: string;
  textRight?: string;
  strong?: boolean;
  divider?: boolean;
}

const lookOf = (strong = false) => ({ size: 'S', weight: strong ? 'Bold' : 'Normal' }) satisfies TextLook;

function useStyles(divider = false) {
  const { colors, spacing } = useKvadra().theme;
  const line = {
    paddingBottom: spacing.M,
    borderBottomWidth: 1,
    borderBottomColor: colors['border-neutral-primary'],
    marginBottom: spacing.S,
  };
  return {
    row: [{ flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.S } as const, divider && line],
    left: labelBesideValue,
  };
}

export function CanvasListItem({ textLeft, textRight, strong, divider }: CanvasListItemProps) {
  const styles = useStyles(divider);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Text {...lookOf(strong)}>{textLeft}</Text>
      </View>
      <View style={{ maxWidth: '100%' }}>
        <Text {...lookOf(strong)}>{textRight}</Text>
      </View>
    </View>
  );
}

export function LoadingCanvasListItem({ strong, divider }: CanvasListItemProps) {
  const styles = useStyles(divider);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <LoadingText {...lookOf(strong)} />
      </View>
      <LoadingText {...lookOf(strong)} />
    </View>
  );
}
