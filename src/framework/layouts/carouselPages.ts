import { MAX_WIDTH } from '@/design-system/theme/layoutWidths';
import type { CarouselProps, ContentItem } from '../content/types';

/** The presence of `fullScreenItems` decides, not its value. */
export const isFullWidthCarousel = (props: CarouselProps) => props.fullScreenItems !== undefined;
export const isVariableWidthCarousel = (props: CarouselProps) => !isFullWidthCarousel(props);

/** Whether the dots are to stand under this item, or under a block in it. */
export const shouldMeasureCarouselItem = (item: ContentItem, key: string): boolean =>
  item.type !== 'none' &&
  (item.key === key ||
    (item.type === 'stack' &&
      item.props.slots.some(({ blocks }) => blocks.some((block) => block.key === key))));

interface Space {
  windowWidth: number;
  safeWidth: number;
  /** Sum of the left and right screen-edge insets. */
  insets: number;
  globalPadding: number;
  gap: number;
  peek: number;
  /** How much larger than usual the text is. */
  fontScale: number;
}

function itemWidth(props: CarouselProps, count: number, space: Space): number {
  if (isFullWidthCarousel(props)) return space.windowWidth;
  const { forceDefaultItemWidth, defaultItemWidth = 150 } = props as {
    forceDefaultItemWidth?: boolean;
    defaultItemWidth?: number;
  };
  if (forceDefaultItemWidth) return defaultItemWidth;
  const width = Math.min(MAX_WIDTH, space.safeWidth);
  if (props.cardType === 'horizontal') {
    const usual = count === 2 ? Math.min(width / 2 - 1.5 * space.globalPadding, 200) : defaultItemWidth;
    if (space.fontScale <= 1) return usual;
    // Large words need a wider card.
    return Math.max(usual, Math.min(defaultItemWidth * space.fontScale, width - 2 * space.globalPadding));
  }
  // Of several vertical cards the next one peeks in.
  return width - 2 * (space.globalPadding + space.insets + (count > 1 ? space.peek : 0));
}

/** Where the items and pages of a carousel lie. */
export function carouselPages(props: CarouselProps, count: number, space: Space) {
  const width = itemWidth(props, count, space);
  const pitch = isFullWidthCarousel(props) ? width : width + space.gap;
  const perPage = Math.max(1, Math.floor(space.safeWidth / pitch));
  const step = isFullWidthCarousel(props) ? pitch : perPage * pitch;
  const pageCount = Math.ceil(count / perPage);
  return { width, perPage, step, offsets: Array.from({ length: pageCount }, (_, page) => page * step) };
}

export interface ScrollPlace {
  contentOffset: { x: number };
  layoutMeasurement: { width: number };
  contentSize: { width: number };
}

/** The page in view; at the very end the last one, which may never reach the start edge. */
export function pageAt(
  { contentOffset: { x }, layoutMeasurement, contentSize }: ScrollPlace,
  step: number,
  pageCount: number,
): number {
  const isAtEnd = layoutMeasurement.width + x >= contentSize.width - 1;
  return Math.max(0, isAtEnd ? pageCount - 1 : Math.min(Math.round(x / step), pageCount - 1));
}
