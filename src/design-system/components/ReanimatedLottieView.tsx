import LottieView from 'lottie-react-native';
import Animated from 'react-native-reanimated';

/** A vector animation of which any property may be an animated value. */
export const ReanimatedLottieView = Animated.createAnimatedComponent(LottieView);
