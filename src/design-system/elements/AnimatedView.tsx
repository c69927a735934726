import Animated, { CurvedTransition } from 'react-native-reanimated';
import { useReduceMotion } from '../theme/system';
import type { AnimatedViewProps } from './motion';

const gliding = CurvedTransition.duration(200);

export function AnimatedView({ transition, animation, glides, style, ...props }: AnimatedViewProps) {
  const reduceMotion = useReduceMotion();
  const glide = !reduceMotion &&
    transition && { transitionProperty: transition.of, transitionDuration: transition.ms };
  const move = !reduceMotion &&
    animation && {
      animationName: { from: animation.from, to: animation.to },
      animationDuration: animation.ms,
      animationDelay: animation.delay ?? 0,
      animationFillMode: 'backwards' as const,
      animationIterationCount: animation.repeat ? ('infinite' as const) : 1,
      animationTimingFunction: animation.easing ?? 'ease-in-out',
    };
  return (
    <Animated.View
      {...props}
      layout={glides && !reduceMotion ? gliding : undefined}
      style={[style, glide, move]}
    />
  );
}
