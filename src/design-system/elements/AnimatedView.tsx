import Animated from 'react-native-reanimated';
import { useReduceMotion } from '../theme/system';
import type { AnimatedViewProps } from './motion';

export function AnimatedView({ transition, animation, style, ...props }: AnimatedViewProps) {
  const still = useReduceMotion();
  const glide = !still &&
    transition && { transitionProperty: transition.of, transitionDuration: transition.ms };
  const move = !still &&
    animation && {
      animationName: { from: animation.from, to: animation.to },
      animationDuration: animation.ms,
      animationIterationCount: animation.repeat ? ('infinite' as const) : 1,
    };
  return <Animated.View {...props} style={[style, glide, move]} />;
}
