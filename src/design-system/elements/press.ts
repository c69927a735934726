import type { Ref } from 'react';
import type { PressableProps as NativeProps, StyleProp, ViewStyle } from 'react-native';
import type { Elements, ViewElement } from './View';

export interface PressState {
  pressed: boolean;
  /** Only ever true in a browser. */
  hovered: boolean;
  focused: boolean;
}

export type PressableProps = Omit<NativeProps, 'children' | 'style' | 'hitSlop' | 'accessibilityState'> & {
  children?: Elements | ((state: PressState) => Elements);
  style?: StyleProp<ViewStyle> | ((state: PressState) => StyleProp<ViewStyle>);
  /** What shows that it is pressed: free-standing things (buttons, cards) shrink, rows and small marks `fade`. */
  feedback?: keyof typeof shrinks | 'fade' | 'none';
  ref?: Ref<ViewElement>;
};

/** How far things shrink while pressed, and in how many milliseconds. */
export const shrinks = {
  scale: { to: 0.97, ms: 120 },
  button: { to: 0.95, ms: 200 },
  quickAction: { to: 0.97, ms: 200 },
  /** For what also answers a long press: larger and slower, so that users notice that they can hold it. */
  hold: { to: 0.9, ms: 400 },
};

/** How much of a pressable that doesn't shrink shows while pressed. */
export const pressedOpacity = 0.7;

/** Smallest side of an area that a finger can hit; what is drawn smaller gets an invisible margin. */
export const touchTarget = 44;

/** Without any of these a pressable is a plain box: no role, no focus, no feedback. */
export const canBePressed = ({ onPress, onLongPress, onPressIn, onPressOut }: PressableProps) =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut);
