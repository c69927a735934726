import { AnimatedView } from '../elements/AnimatedView';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { PageArrow, PageDot, useDottedPages } from './PageDot';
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
const gap = 'XS';

export function SubscriptionCarouselPageDots(props: SubscriptionCarouselPageDotsProps) {
  const { pageCount, currentPage, onPressPage, top, isLoading, tooltip } = props;
  const { spacing } = useKvadra().theme;
  const { trigger, bubble } = useTooltip(tooltip);
  const pages = useDottedPages(pageCount > 1 ? pageCount : 0, currentPage, gap);
  const hasArrows = pages.length > 0 && !isLoading;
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
        {hasArrows && <PageArrow name="LeftIcon" isShown={currentPage > 0} />}
        {pages.map((page) => (
          <PageDot
            key={page}
            isCurrent={page === currentPage && !isLoading}
            onPress={() => onPressPage(page)}
            gap={gap}
            touchMargin={(pageDotsHeight - spacing.S) / 2}
          />
        ))}
        {hasArrows && <PageArrow name="RightIcon" isShown={currentPage < pageCount - 1} />}
      </View>
      {bubble}
    </AnimatedView>
  );
}
