import { useState } from 'react';
import { type LayoutRectangle, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import {
  useBreakpointPadding,
  useGlobalPadding,
  useSafeLayoutWidth,
} from '@/design-system/theme/layoutWidths';
import { useFontScale } from '@/design-system/theme/system';
import { toContentItems } from '../content/toContentItems';
import type { CarouselProps, ContentItem, DrawItem } from '../content/types';
import { withoutEmptyRows } from '../content/withoutEmptyRows';
import { carouselPages, isFullWidthCarousel, shouldMeasureCarouselItem } from './carouselPages';
import { PageDots } from './PageDots';
import { useCarouselPage } from './useCarouselPage';

const snapping = { scrollSnapType: 'x mandatory' } as ViewStyle;
const snaps = { scrollSnapAlign: 'start' } as ViewStyle;
/** As on a phone, the list can rest at its end: in a wide window the last card may not fit beside the others. */
const snapsAtEnd = { scrollSnapAlign: 'end' } as ViewStyle;

export function Carousel(props: CarouselProps & { drawItem: DrawItem }) {
  const { drawItem, isLoading = false, disableLoadingAnimation, pageDotPositionKey } = props;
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
    fontScale: useFontScale(),
  });

  const [dotFrame, setDotFrame] = useState<LayoutRectangle>();
  const { page, goTo, show, list, onScroll, onLayout } = useCarouselPage(props, {
    offsets,
    step,
    firstKey: items[0]?.key,
  });

  const padding = isFullWidth
    ? { left: 0, right: 0 }
    : {
        left: breakpointPadding + insets.left + (breakpointPadding > globalPadding ? 0 : globalPadding),
        right: globalPadding + insets.right,
      };
  const hasShadow = items.some((item) => item.type === 'stack' && item.props.shadow);

  const needsFrame =
    !!pageDotPositionKey && items.some((item) => shouldMeasureCarouselItem(item, pageDotPositionKey));
  // Until the block is measured, the dots would stand below the carousel, and then jump.
  const hasDots =
    offsets.length > 1 && !isLoading && props.showPageDots !== false && Boolean(dotFrame || !needsFrame);

  const stackOptions = {
    isStackInCarousel: true,
    onBlockLayout: setDotFrame,
    targetBlockKey: pageDotPositionKey,
  };
  const draw = (item: ContentItem) => {
    const drawn = item.type === 'stack' ? { ...item, props: { ...item.props, ...stackOptions } } : item;
    return drawItem(drawn, isLoading, disableLoadingAnimation);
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
        onScroll={onScroll}
        onLayout={onLayout}
        style={[
          snapping,
          { width: windowWidth, marginHorizontal: margin, flexGrow: 0 },
          { scrollPaddingLeft: padding.left, scrollPaddingRight: padding.right } as ViewStyle,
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
              item.key === pageDotPositionKey
                ? ({ nativeEvent }) => setDotFrame(nativeEvent.layout)
                : undefined
            }
            style={[
              { width },
              index === items.length - 1 && snapsAtEnd,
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
