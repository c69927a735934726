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
  /** The answer to a press: `scale` for what stands free (buttons, cards), `fade` for rows and small marks. */
  feedback?: 'scale' | 'fade' | 'none';
  ref?: Ref<ViewElement>;
};

/** Smallest side of an area that a finger can hit; what is drawn smaller gets an invisible margin. */
export const touchTarget = 44;

/** Without any of these a pressable is a plain box: no role, no focus, no feedback. */
export const canBePressed = ({ onPress, onLongPress, onPressIn, onPressOut }: PressableProps) =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut);
