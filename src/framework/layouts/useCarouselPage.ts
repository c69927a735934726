import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import type { ScrollViewElement } from '@/design-system/elements/ScrollView';
import { whileInSight } from '@/design-system/elements/whileInSight';
import type { CarouselProps } from '../content/types';
import { pageAt, type ScrollPlace } from './carouselPages';
import { useScrollByKeyboard } from './useScrollByKeyboard';

/** Longest times until a scroll has arrived: a glide to a page, and a jump. */
const glideTime = 600;
const jumpTime = 100;

interface Pages {
  /** Where each page begins. */
  offsets: number[];
  /** From one page to the next. */
  step: number;
  /** Key of the first card. */
  firstKey: string | undefined;
}

/** The page of a carousel that is in view, which the user turns by scrolling, and the caller by what it passes. */
export function useCarouselPage(props: CarouselProps, { offsets, step, firstKey }: Pages) {
  const { externalIndex } = props;
  const list = useRef<ScrollViewElement>(null);
  useScrollByKeyboard(list);
  const [page, setPage] = useState(0);
  const { scrollTo, isOwnScroll, isResizing, onLayout } = useOwnScroll(list, offsets[page]);

  // When a card is added in front, browsers keep the former first card in view, and the new one out of sight.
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

  return { page, goTo, show, list, onScroll: whileInSight(onScroll), onLayout };
}

/**
 * Scrolls that the carousel makes itself: to a page, and back to the current one when the window turns or the list comes
 * into sight, as a browser doesn't scroll what is covered.
 */
function useOwnScroll(list: { current: ScrollViewElement | null }, currentOffset: number | undefined) {
  const { width: windowWidth } = useWindowDimensions();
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
