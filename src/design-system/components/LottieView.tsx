import PlatformLottieView, { type LottieViewProps } from 'lottie-react-native';
import Animated from 'react-native-reanimated';

/** Plays a vector animation. */
export const LottieView = (props: LottieViewProps) => <PlatformLottieView {...props} />;

/** A vector animation of which any property may be an animated value. */
export const ReanimatedLottieView = Animated.createAnimatedComponent(PlatformLottieView);
