import { useRef, useState } from 'react';
import { type LayoutRectangle, Pressable as NativePressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useReduceMotion } from '../theme/system';
import { canBePressed, type PressableProps, pressedOpacity, shrinks, touchTarget } from './press';
import { useStrayTaps } from './useStrayTaps';
import { View } from './View';

const AnimatedPressable = Animated.createAnimatedComponent(NativePressable);

const marginOf = ({ width, height }: LayoutRectangle) => {
  const horizontal = Math.max(touchTarget - width, 0) / 2;
  const vertical = Math.max(touchTarget - height, 0) / 2;
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
};

const atRest = { pressed: false, hovered: false, focused: false };

export function Pressable(props: PressableProps) {
  const { children, style, feedback, role, disabled, ...rest } = props;
  if (canBePressed(props)) return <ActivePressable {...props} />;
  // Android's screen reader would stop at a disabled pressable, and call all that it holds disabled.
  return (
    <View {...(rest as object)} style={typeof style === 'function' ? style(atRest) : style}>
      {typeof children === 'function' ? children(atRest) : children}
    </View>
  );
}

/**
 * A component of its own, so that its state is dropped when the handlers are: if a tap takes them away, `onPressOut` never
 * comes, and the element would still look pressed once it has handlers again.
 */
function ActivePressable(props: PressableProps) {
  const { children, style, feedback = 'scale', role = 'button', disabled, ...rest } = props;
  const [pressed, setPressed] = useState(false);
  const [frame, setFrame] = useState<LayoutRectangle>();
  const reduceMotion = useReduceMotion();
  const taps = useStrayTaps();
  const isTouchStray = useRef(false);
  const state = { ...atRest, pressed };
  const ownStyle = typeof style === 'function' ? style(state) : style;
  // As in a browser, `overflow: hidden` does without the touch margin, which could cover what stands close by.
  const hasMargin = StyleSheet.flatten(ownStyle)?.overflow !== 'hidden';
  const shrink = feedback === 'fade' || feedback === 'none' ? undefined : shrinks[feedback];
  const pressedStyle =
    pressed &&
    (shrink && !reduceMotion ? { transform: [{ scale: shrink.to }] } : { opacity: pressedOpacity });

  return (
    <AnimatedPressable
      {...rest}
      role={role}
      // With the role "none", screen readers read the parts one by one, and would read the whole as well.
      importantForAccessibility={role === 'none' ? 'no' : undefined}
      disabled={disabled}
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
        !reduceMotion && {
          transitionProperty: ['transform', 'opacity'],
          transitionDuration: shrink?.ms ?? 120,
        },
      ]}
    >
      {typeof children === 'function' ? children(state) : children}
    </AnimatedPressable>
  );
}
