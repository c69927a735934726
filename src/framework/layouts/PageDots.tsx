import { type LayoutRectangle, useWindowDimensions } from 'react-native';
import { PageArrow, PageDot, useDottedPages } from '@/design-system/components/PageDot';
import { AnimatedView } from '@/design-system/elements/AnimatedView';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';

export interface PageDotsProps {
  pageCount: number;
  /** Counted from 0. */
  currentPage: number;
  onPressPage: (page: number) => void;
  /** Arrows that show where there are more pages; they take no presses. */
  showPageArrows?: boolean;
  pageDotPositionKey?: string;
  /** Frame of the block with that key: the dots stand under it. */
  itemMeasurements?: LayoutRectangle;
}

export function PageDots(props: PageDotsProps) {
  const { pageCount, currentPage, onPressPage, showPageArrows = false } = props;
  const hasArrows = showPageArrows && pageCount > 1;
  const pages = useDottedPages(pageCount, currentPage, gap);
  const place = usePlace(props);
  return (
    <AnimatedView
      glides
      aria-hidden
      style={[{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center' }, place]}
    >
      {hasArrows && <PageArrow name="LeftIcon" isShown={currentPage > 0} />}
      {pages.map((page) => (
        <PageDot
          key={page}
          isCurrent={page === currentPage}
          onPress={() => onPressPage(page)}
          gap={gap}
          touchMargin={touchMargin}
        />
      ))}
      {hasArrows && <PageArrow name="RightIcon" isShown={currentPage < pageCount - 1} />}
    </AnimatedView>
  );
}

const gap = '2XS';
const touchMargin = 14;

function usePlace({ pageDotPositionKey, itemMeasurements }: PageDotsProps) {
  const { spacing } = useKvadra().theme;
  const { width } = useWindowDimensions();
  const safeWidth = useSafeLayoutWidth();
  if (!pageDotPositionKey || !itemMeasurements) {
    return { marginTop: spacing.M - touchMargin, paddingBottom: spacing.XS, marginBottom: -touchMargin };
  }
  return {
    position: 'absolute',
    top: itemMeasurements.height + spacing.M,
    left: width / 2 - itemMeasurements.width / 2 - (width - safeWidth) / 2,
    width: itemMeasurements.width,
    height: 40,
    paddingBottom: spacing.XS,
  } as const;
}
