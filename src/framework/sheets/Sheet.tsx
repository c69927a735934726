import { useEffect } from 'react';
import {
  AccessibilityInfo,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Pressable } from '@/design-system/elements/Pressable';
import { useReduceMotion } from '@/design-system/theme/system';
import { SheetHandle } from './SheetHandle';
import { dimmed, pullToClose, type SheetProps, slideTime, useSheetLook } from './sheetLook';

/** A sheet that rises from the bottom and can be pulled down again. */
export function Sheet({ label, onDismiss, children }: SheetProps) {
  const look = useSheetLook();
  const duration = useReduceMotion() ? 0 : slideTime;
  const height = useSharedValue(0);
  /** How far the sheet stands below its place. */
  const offset = useSharedValue(0);
  const scrolled = useSharedValue(0);
  const pullStart = useSharedValue(0);
  // If the route is left while the sheet slides away, `onDismiss` mustn't leave another one.
  useEffect(() => () => cancelAnimation(offset), [offset]);
  // Android names a new page by its header, which a sheet lacks.
  useEffect(() => {
    if (label) AccessibilityInfo.announceForAccessibility(label);
  }, [label]);

  const close = () =>
    offset.set(
      withTiming(height.get(), { duration }, (isDone) => {
        if (isDone) scheduleOnRN(onDismiss);
      }),
    );

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const isFirst = height.get() === 0;
    height.set(nativeEvent.layout.height);
    if (!isFirst) return;
    offset.set(nativeEvent.layout.height);
    offset.set(withTiming(0, { duration }));
  };

  const listGesture = Gesture.Native();
  const pull = Gesture.Pan()
    .activeOffsetY(8)
    .failOffsetX([-12, 12])
    .simultaneousWithExternalGesture(listGesture)
    .onBegin(() => pullStart.set(0))
    .onUpdate(({ translationY }) => {
      if (scrolled.get() > 0) pullStart.set(translationY);
      offset.set(Math.max(0, translationY - pullStart.get()));
    })
    .onEnd(({ velocityY }) => {
      const isFlick = offset.get() > 0 && velocityY > pullToClose.speed * 1000;
      if (isFlick || offset.get() > height.get() * pullToClose.share) scheduleOnRN(close);
      else offset.set(withTiming(0, { duration }));
    });

  const sheetStyle = useAnimatedStyle(() => ({
    opacity: height.get() ? 1 : 0,
    transform: [{ translateY: offset.get() }],
  }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: height.get() ? dimmed * (1 - offset.get() / height.get()) : 0,
  }));

  return (
    <GestureHandlerRootView style={look.screen}>
      <Animated.View style={[look.backdrop, backdropStyle]}>
        <Pressable feedback="none" aria-hidden onPress={close} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <GestureDetector gesture={pull}>
        <Animated.View
          accessibilityViewIsModal
          aria-label={label}
          onAccessibilityEscape={close}
          onLayout={onLayout}
          style={[look.sheet, sheetStyle]}
        >
          <SheetHandle onPress={close} />
          <GestureDetector gesture={listGesture}>
            {children({
              onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
                scrolled.set(nativeEvent.contentOffset.y),
              scrollEventThrottle: 16,
              bounces: false,
              overScrollMode: 'never',
            })}
          </GestureDetector>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}
