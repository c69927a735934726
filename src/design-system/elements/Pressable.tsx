import { useRef, useState } from 'react';
import { type LayoutRectangle, Pressable as NativePressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useReduceMotion } from '../theme/system';
import { canBePressed, type PressableProps, pressedOpacity, shrinks, touchTarget } from './press';
import { useStrayTaps } from './useStrayTaps';

const AnimatedPressable = Animated.createAnimatedComponent(NativePressable);

const marginOf = ({ width, height }: LayoutRectangle) => {
  const horizontal = Math.max(touchTarget - width, 0) / 2;
  const vertical = Math.max(touchTarget - height, 0) / 2;
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
};

export function Pressable(props: PressableProps) {
  const { children, style, feedback = 'scale', role = 'button', disabled, ...rest } = props;
  const [pressed, setPressed] = useState(false);
  const [frame, setFrame] = useState<LayoutRectangle>();
  const still = useReduceMotion();
  const taps = useStrayTaps();
  const isTouchStray = useRef(false);
  const active = canBePressed(props);
  const state = { pressed, hovered: false, focused: false };
  const ownStyle = typeof style === 'function' ? style(state) : style;
  // As in a browser. Other margins would take the presses of what stands close by.
  const hasMargin = active && StyleSheet.flatten(ownStyle)?.overflow !== 'hidden';
  const shrink = feedback === 'fade' || feedback === 'none' ? undefined : shrinks[feedback];
  const pressedStyle =
    pressed && (shrink && !still ? { transform: [{ scale: shrink.to }] } : { opacity: pressedOpacity });

  return (
    <AnimatedPressable
      {...rest}
      role={active ? role : undefined}
      accessible={active ? rest.accessible : false}
      disabled={disabled || !active}
      hitSlop={frame && hasMargin ? marginOf(frame) : undefined}
      onLayout={(event) => {
        setFrame(event.nativeEvent.layout);
        rest.onLayout?.(event);
      }}
      onPress={(event) => {
        if (!taps.isStray()) rest.onPress?.(event);
      }}
      onPressIn={(event) => {
        isTouchStray.current = taps.begin(event);
        setPressed(true);
        if (!isTouchStray.current) rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        if (!isTouchStray.current) rest.onPressOut?.(event);
      }}
      style={[
        ownStyle,
        feedback !== 'none' && pressedStyle,
        !still && { transitionProperty: ['transform', 'opacity'], transitionDuration: shrink?.ms ?? 120 },
      ]}
    >
      {typeof children === 'function' ? children(state) : children}
    </AnimatedPressable>
  );
}
