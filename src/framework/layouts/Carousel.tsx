import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView, type ScrollViewElement } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { whileInSight } from '@/design-system/elements/whileInSight';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import {
  useBreakpointPadding,
  useGlobalPadding,
  useSafeLayoutWidth,
} from '@/design-system/theme/layoutWidths';
import { toContentItems } from '../content/toContentItems';
import type { CarouselProps, ContentItem, DrawItem } from '../content/types';
import { withoutEmptyRows } from '../content/withoutEmptyRows';
import {
  carouselPages,
  isFullWidthCarousel,
  pageAt,
  type ScrollPlace,
  shouldMeasureCarouselItem,
} from './carouselPages';
import { PageDots } from './PageDots';
import { StackLayout } from './StackLayout';
import { useScrollByKeyboard } from './useScrollByKeyboard';

const snapping = { scrollSnapType: 'x mandatory' } as ViewStyle;
const snaps = { scrollSnapAlign: 'start' } as ViewStyle;
/** Longest times until a scroll has arrived: a glide to a page, and a jump. */
const glideTime = 600;
const jumpTime = 100;

export function Carousel(props: CarouselProps & { drawItem: DrawItem }) {
  const { drawItem, isLoading = false, disableLoadingAnimation, pageDotPositionKey, externalIndex } = props;
  const { colors, spacing } = useKvadra().theme;
  const { width: windowWidth } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const safeWidth = useSafeLayoutWidth();
  const globalPadding = useGlobalPadding();
  const breakpointPadding = useBreakpointPadding();
  const isFullWidth = isFullWidthCarousel(props);
  const items = withoutEmptyRows(toContentItems(props.content));
  const { width, perPage, step, offsets } = carouselPages(props, items.length, {
    windowWidth,
    safeWidth,
    insets: insets.left + insets.right,
    globalPadding,
    gap: spacing.M,
    peek: spacing.L,
  });

  const list = useRef<ScrollViewElement>(null);
  useScrollByKeyboard(list);
  const [page, setPage] = useState(0);
  const [dotFrame, setDotFrame] = useState<LayoutRectangle>();
  const { scrollTo, isOwnScroll, isResizing, onLayout } = useOwnScroll(list, offsets[page], windowWidth);

  // Browsers hold on to the card that was first, and would leave a new one before it out of sight.
  const firstKey = items[0]?.key;
  const knownFirstKey = useRef(firstKey);
  const stayAtStart = useEffectEvent(() => {
    if (page === 0) scrollTo(offsets[0] ?? 0, false);
  });
  useLayoutEffect(() => {
    if (knownFirstKey.current === firstKey) return;
    knownFirstKey.current = firstKey;
    stayAtStart();
  }, [firstKey]);

  const goTo = (next: number) => {
    scrollTo(offsets[next] ?? 0, true);
    setPage(next);
    props.onVisibleIndexChanged?.(next);
  };
  const show = (next: number) => {
    if (next !== page) goTo(next);
  };
  const goToExternal = useEffectEvent(show);
  useEffect(() => {
    if (externalIndex === undefined) return;
    const soon = setTimeout(() => goToExternal(externalIndex), 10);
    return () => clearTimeout(soon);
  }, [externalIndex]);

  useImperativeHandle(props.ref, () => ({
    scrollToIndex(next, animated) {
      const offset = offsets[next];
      if (offset === undefined) return;
      setPage(next);
      scrollTo(offset, animated);
    },
  }));

  const onScroll = ({ nativeEvent }: { nativeEvent: ScrollPlace }) => {
    if (isResizing()) return;
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    const left = contentSize.width - layoutMeasurement.width - contentOffset.x;
    if (left <= layoutMeasurement.width * 0.1) props.onEndReached?.();
    if (isOwnScroll(contentOffset.x)) return;
    const next = pageAt(nativeEvent, step, offsets.length);
    if (next === page) return;
    setPage(next);
    props.onVisibleIndexChanged?.(next);
  };

  const padding = isFullWidth
    ? { left: 0, right: 0 }
    : {
        left: breakpointPadding + insets.left + (breakpointPadding > globalPadding ? 0 : globalPadding),
        right: globalPadding + insets.right,
      };
  const hasShadow = items.some((item) => item.type === 'stack' && item.props.shadow);
  const measured = pageDotPositionKey
    ? items.find((item) => shouldMeasureCarouselItem(item, pageDotPositionKey))
    : undefined;

  // Until their place is known, dots would push away what follows and then fly off.
  const hasDots =
    offsets.length > 1 && !isLoading && props.showPageDots !== false && Boolean(dotFrame || !measured);

  const draw = (item: ContentItem) => {
    if (item.type !== 'stack') return drawItem(item, isLoading, disableLoadingAnimation);
    const stackProps = { ...item.props, isStackInCarousel: true };
    if (item !== measured || item.key === pageDotPositionKey) {
      return drawItem({ ...item, props: stackProps }, isLoading, disableLoadingAnimation);
    }
    return (
      <StackLayout
        {...stackProps}
        drawItem={drawItem}
        onBlockLayout={setDotFrame}
        targetBlockKey={pageDotPositionKey}
        isLoading={isLoading}
        disableLoadingAnimation={disableLoadingAnimation}
      />
    );
  };

  const margin = -(windowWidth - safeWidth) / 2;
  return (
    <View>
      <ScrollView
        ref={list}
        horizontal
        scrollEnabled={!isLoading && !props.disableScrolling}
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal
        overScrollMode="always"
        decelerationRate="fast"
        snapToOffsets={offsets}
        scrollEventThrottle={16}
        onScroll={whileInSight(onScroll)}
        onLayout={onLayout}
        style={[
          snapping,
          { width: windowWidth, marginHorizontal: margin, flexGrow: 0 },
          { scrollPaddingLeft: padding.left } as ViewStyle,
          props.backgroundColor && { backgroundColor: colors[props.backgroundColor] },
          hasShadow && { paddingTop: spacing.XS, paddingBottom: spacing.S },
        ]}
        contentContainerStyle={{
          paddingLeft: padding.left,
          paddingRight: padding.right,
          gap: isFullWidth ? 0 : spacing.M,
        }}
      >
        {items.map((item, index) => (
          <View
            key={item.key}
            onFocus={({ target }) => isByKeyboard(target) && show(Math.floor(index / perPage))}
            onLayout={
              item === measured && item.key === pageDotPositionKey
                ? ({ nativeEvent }) => setDotFrame(nativeEvent.layout)
                : undefined
            }
            style={[
              { width },
              index % perPage === 0 && snaps,
              props.fullScreenItems && { paddingHorizontal: props.screenPaddingHorizontal },
            ]}
          >
            {draw(item)}
          </View>
        ))}
      </ScrollView>
      {hasDots && (
        <PageDots
          pageCount={offsets.length}
          currentPage={page}
          onPressPage={goTo}
          showPageArrows={props.showPageDotArrows}
          pageDotPositionKey={pageDotPositionKey}
          itemMeasurements={dotFrame}
        />
      )}
    </View>
  );
}

/** A card that the Tab key reaches comes into view; one under the mouse must not move away from it. */
const isByKeyboard = (target: unknown) =>
  (target as Partial<Element> | undefined)?.matches?.(':focus-visible') === true;

/**
 * Scrolls that the carousel makes itself: to a page, and back to the current one when the window turns or the list comes
 * into sight, as a browser doesn't scroll what is covered.
 */
function useOwnScroll(
  list: { current: ScrollViewElement | null },
  currentOffset: number | undefined,
  windowWidth: number,
) {
  const target = useRef<{ x: number; until: number }>(undefined);
  const resizedUntil = useRef(0);
  const knownWidth = useRef(windowWidth);

  const scrollTo = (x: number, animated: boolean) => {
    target.current = { x, until: performance.now() + (animated ? glideTime : jumpTime) };
    list.current?.scrollTo({ x, animated });
  };
  const jumpBack = () => {
    if (currentOffset !== undefined) scrollTo(currentOffset, false);
  };
  const jumpAfterTurn = useEffectEvent(jumpBack);
  useEffect(() => {
    if (knownWidth.current === windowWidth) return;
    knownWidth.current = windowWidth;
    resizedUntil.current = performance.now() + 300;
    const jump = setTimeout(() => jumpAfterTurn(), 300);
    return () => clearTimeout(jump);
  }, [windowWidth]);

  const isInSight = useRef(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasInSight = isInSight.current;
    isInSight.current = nativeEvent.layout.width > 0;
    if (isInSight.current && !wasInSight) jumpBack();
  };

  return {
    scrollTo,
    onLayout,
    isResizing: () => performance.now() < resizedUntil.current,
    isOwnScroll(x: number) {
      const own = target.current;
      if (!own || performance.now() > own.until) return false;
      if (Math.abs(own.x - x) < 1) target.current = undefined;
      return true;
    },
  };
}
