import { useEffect, useRef } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useReduceMotion } from '../theme/system';
import { keepGliding } from './keepGliding.web';
import type { AnimatedViewProps, Motion } from './motion';
import { View, type ViewElement } from './View';

const sheets = new Map<string, ViewStyle>();

/** In keyframes react-native-web takes transforms only as CSS text. */
function withTransformText(style: ViewStyle): ViewStyle {
  if (!Array.isArray(style.transform)) return style;
  const parts = style.transform
    .flatMap((part) => Object.entries(part))
    .map(
      ([name, value]) =>
        `${name}(${value}${/^translate/.test(name) && typeof value === 'number' ? 'px' : ''})`,
    );
  return { ...style, transform: parts.join(' ') };
}

/** Keyframes only work from a style sheet, and each sheet stays for ever: one for each distinct movement. */
function sheetOf(animation: NonNullable<Motion['animation']>): ViewStyle {
  const { from, to, ms, delay = 0, repeat, easing = 'ease-in-out' } = animation;
  const key = JSON.stringify([from, to, ms, delay, repeat, easing]);
  let sheet = sheets.get(key);
  if (!sheet) {
    const move = {
      animationKeyframes: { from: withTransformText(from), to: withTransformText(to) },
      animationDuration: `${ms}ms`,
      animationDelay: `${delay}ms`,
      animationFillMode: 'backwards',
      animationIterationCount: repeat ? 'infinite' : 1,
      animationTimingFunction: easing,
    } as ViewStyle;
    sheet = StyleSheet.create({ move }).move;
    sheets.set(key, sheet);
  }
  return sheet;
}

export function AnimatedView({ transition, animation, glides, style, ...props }: AnimatedViewProps) {
  const reduceMotion = useReduceMotion();
  const place = useRef<ViewElement>(null);
  useEffect(() => {
    if (glides && !reduceMotion) return keepGliding(place.current as unknown as HTMLElement);
  }, [glides, reduceMotion]);
  const glide =
    !reduceMotion && transition
      ? ({
          transitionProperty: transition.of.join(', ').replace('backgroundColor', 'background-color'),
          transitionDuration: `${transition.ms}ms`,
        } as ViewStyle)
      : undefined;
  return (
    <View
      {...props}
      ref={place}
      style={[style, glide, !reduceMotion && animation ? sheetOf(animation) : undefined]}
    />
  );
}
