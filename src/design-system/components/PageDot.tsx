import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { useSafeLayoutWidth } from '../theme/layoutWidths';
import type { Spacing } from '../theme/tokens';

interface PageDotProps {
  isCurrent: boolean;
  onPress: () => void;
  /** On either side. */
  gap: Spacing;
  /** How far above and below the dot it can be hit. */
  touchMargin: number;
}

/** Stands for one page. High enough for a finger, but no wider than its dot: it would take its neighbour's presses. */
export function PageDot({ isCurrent, onPress, gap, touchMargin }: PageDotProps) {
  const { colors, radii, spacing } = useKvadra().theme;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      feedback="fade"
      onPress={onPress}
      style={{ overflow: 'hidden', paddingHorizontal: spacing[gap], paddingVertical: touchMargin }}
    >
      <View
        style={{
          width: spacing.S,
          height: spacing.S,
          borderRadius: radii.Max,
          backgroundColor: colors[isCurrent ? 'bg-interactive-primary' : 'bg-interactive-secondary'],
        }}
      />
    </Pressable>
  );
}

/** Tells that there are more pages on its side, and keeps its place where there are none. */
export function PageArrow({ name, isShown }: { name: 'LeftIcon' | 'RightIcon'; isShown: boolean }) {
  const { colors, spacing } = useKvadra().theme;
  return (
    <View style={{ width: spacing.M, height: spacing.M, marginHorizontal: spacing.S }}>
      {isShown && <UIIcon name={name} size="S" fill={colors['fg-accent-primary']} />}
    </View>
  );
}

/** The pages around the current one, as many as have room for their dots between the arrows. */
export function useDottedPages(pageCount: number, currentPage: number, gap: Spacing): number[] {
  const { spacing } = useKvadra().theme;
  const width = useSafeLayoutWidth() - 2 * (spacing.M + 2 * spacing.S);
  const count = Math.min(pageCount, Math.floor(width / (spacing.S + 2 * spacing[gap])));
  const first = Math.min(Math.max(0, currentPage - Math.floor(count / 2)), pageCount - count);
  return Array.from({ length: count }, (_, index) => first + index);
}
