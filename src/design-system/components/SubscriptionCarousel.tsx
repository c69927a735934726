import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { ScrollView, type ScrollViewElement } from '../elements/ScrollView';
import { View } from '../elements/View';
import { whileInSight } from '../elements/whileInSight';
import { useKvadra } from '../theme/KvadraProvider';
import { useGlobalPadding, useSafeLayoutWidth } from '../theme/layoutWidths';
import { useReduceMotion } from '../theme/system';
import type { ErrorItemProps } from './ErrorItem';
import { type SubscriptionCarouselItem, SubscriptionCarouselPage } from './SubscriptionCarouselPage';
import { SubscriptionCarouselPageDots } from './SubscriptionCarouselPageDots';
import type { TooltipProps } from './Tooltip';

export interface SubscriptionCarouselProps {
  content: SubscriptionCarouselItem[];
  isLoading?: boolean;
  /** Called with the item in view, many times while the user scrolls. */
  setCurrentSubscription?: (item: SubscriptionCarouselItem) => void;
  /** Shown even while `isLoading` is set. */
  error?: ErrorItemProps;
  /** Points at the page dots. */
  tooltip?: TooltipProps;
}

const snapping = { scrollSnapType: 'x mandatory' } as ViewStyle;

/** Subscriptions side by side, each as wide as the window. */
export function SubscriptionCarousel(props: SubscriptionCarouselProps) {
  const { content, isLoading = false, setCurrentSubscription, error, tooltip } = props;
  const { colors } = useKvadra().theme;
  const { width } = useWindowDimensions();
  const marginHorizontal = (useSafeLayoutWidth() - width) / 2;
  const paddingTop = useGlobalPadding();
  const reduceMotion = useReduceMotion();
  const list = useRef<ScrollViewElement>(null);
  const [page, setPage] = useState(0);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const displayHeight = Math.max(0, ...content.map(({ key }) => heights[key] ?? 0));

  const goTo = (next: number, animated = !reduceMotion) =>
    list.current?.scrollTo({ x: next * width, animated });
  const isAligned = useAlignment(width, () => goTo(page, false));
  useReturnToStart(isLoading ? undefined : content, () => goTo(0));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isAligned()) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isAtEnd = layoutMeasurement.width + contentOffset.x >= contentSize.width;
    const next = isAtEnd ? content.length - 1 : Math.round(contentOffset.x / width);
    setPage(next);
    const item = content[next];
    if (item) setCurrentSubscription?.(item);
  };

  return (
    <View style={{ width, marginHorizontal, backgroundColor: colors['bg-neutral-secondary'] }}>
      <ScrollView
        ref={list}
        horizontal
        scrollEnabled={!isLoading && content.length > 1}
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal
        overScrollMode="always"
        decelerationRate="fast"
        snapToInterval={width}
        scrollEventThrottle={16}
        onScroll={whileInSight(onScroll)}
        style={[snapping, { paddingTop }]}
      >
        {content.map((item) => (
          <SubscriptionCarouselPage
            key={item.key}
            item={item}
            isLoading={isLoading}
            error={error}
            displayHeight={displayHeight}
            onDisplayHeight={(height) => setHeights((last) => ({ ...last, [item.key]: height }))}
          />
        ))}
      </ScrollView>
      <SubscriptionCarouselPageDots
        pageCount={content.length}
        currentPage={page}
        onPressPage={goTo}
        top={paddingTop + displayHeight}
        isLoading={isLoading}
        tooltip={tooltip}
      />
    </View>
  );
}

/** Keeps the page in view when the phone is turned. Until the returned function gives true, the list scrolls by itself. */
function useAlignment(width: number, align: () => void) {
  const alignedWidth = useRef(width);
  const alignNow = useEffectEvent(align);
  useEffect(() => {
    if (alignedWidth.current === width) return;
    const afterLayout = setTimeout(() => {
      alignNow();
      alignedWidth.current = width;
    }, 50);
    return () => clearTimeout(afterLayout);
  }, [width]);
  return () => alignedWidth.current === width;
}

function useReturnToStart(content: SubscriptionCarouselItem[] | undefined, goToStart: () => void) {
  const firstKey = content?.[0]?.key;
  const isLoaded = Boolean(content);
  const knownKey = useRef(firstKey);
  const go = useEffectEvent(goToStart);
  useEffect(() => {
    if (!isLoaded) return;
    if (knownKey.current !== undefined && knownKey.current !== firstKey) go();
    knownKey.current = firstKey;
  }, [firstKey, isLoaded]);
}
