import { StyleSheet, type ViewStyle } from 'react-native';
import { useReduceMotion } from '../theme/system';
import type { AnimatedViewProps, Motion } from './motion';
import { View } from './View';

const sheets = new Map<string, ViewStyle>();

/** Keyframes only work from a style sheet, and each sheet stays for ever: one for each distinct movement. */
function sheetOf({ from, to, ms, repeat }: NonNullable<Motion['animation']>): ViewStyle {
  const key = JSON.stringify([from, to, ms, repeat]);
  let sheet = sheets.get(key);
  if (!sheet) {
    const move = {
      animationKeyframes: { from, to },
      animationDuration: `${ms}ms`,
      animationIterationCount: repeat ? 'infinite' : 1,
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle;
    sheet = StyleSheet.create({ move }).move;
    sheets.set(key, sheet);
  }
  return sheet;
}

export function AnimatedView({ transition, animation, style, ...props }: AnimatedViewProps) {
  const still = useReduceMotion();
  const glide =
    !still && transition
      ? ({
          transitionProperty: transition.of.join(', ').replace('backgroundColor', 'background-color'),
          transitionDuration: `${transition.ms}ms`,
        } as ViewStyle)
      : undefined;
  return <View {...props} style={[style, glide, !still && animation ? sheetOf(animation) : undefined]} />;
}
