import { AnimatedView } from '../elements/AnimatedView';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { TooltipProps } from './Tooltip';
import { useTooltip } from './useTooltip';

interface SubscriptionCarouselPageDotsProps {
  pageCount: number;
  currentPage: number;
  onPressPage: (page: number) => void;
  /** Where the row lies over the carousel. */
  top: number;
  isLoading: boolean;
  tooltip?: TooltipProps;
}

export const pageDotsHeight = 40;
const dot = 8;
const arrow = 16;

export function SubscriptionCarouselPageDots(props: SubscriptionCarouselPageDotsProps) {
  const { pageCount, currentPage, onPressPage, top, isLoading, tooltip } = props;
  const { colors, radii, spacing } = useKvadra().theme;
  const { trigger, bubble } = useTooltip(tooltip);
  const pages = pageCount > 1 ? Array.from({ length: pageCount }, (_, page) => page) : [];
  const drawArrow = (name: 'LeftIcon' | 'RightIcon', isShown: boolean) =>
    pages.length > 0 &&
    !isLoading && (
      <View style={{ width: arrow, height: arrow, marginHorizontal: spacing.S }}>
        {isShown && <UIIcon name={name} size="S" fill={colors['fg-accent-primary']} />}
      </View>
    );
  return (
    <AnimatedView
      glides
      style={{
        position: 'absolute',
        top,
        left: 0,
        right: 0,
        height: pageDotsHeight,
        alignItems: 'center',
        pointerEvents: 'box-none',
      }}
    >
      <View
        {...trigger}
        aria-hidden
        style={{ flexDirection: 'row', alignItems: 'center', height: pageDotsHeight }}
      >
        {drawArrow('LeftIcon', currentPage > 0)}
        {pages.map((page) => (
          // High enough for a finger, but no wider than its dot: it would take its neighbour's presses.
          <Pressable
            key={page}
            accessible={false}
            tabIndex={-1}
            feedback="fade"
            onPress={() => onPressPage(page)}
            style={{
              overflow: 'hidden',
              paddingHorizontal: spacing.XS,
              paddingVertical: (pageDotsHeight - dot) / 2,
            }}
          >
            <View
              style={{
                width: dot,
                height: dot,
                borderRadius: radii.Max,
                backgroundColor:
                  colors[
                    page === currentPage && !isLoading ? 'bg-interactive-primary' : 'bg-interactive-secondary'
                  ],
              }}
            />
          </Pressable>
        ))}
        {drawArrow('RightIcon', currentPage < pageCount - 1)}
      </View>
      {bubble}
    </AnimatedView>
  );
}
