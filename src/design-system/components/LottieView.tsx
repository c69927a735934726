import PlatformLottieView, { type LottieViewProps } from 'lottie-react-native';

/** Plays a vector animation. */
export const LottieView = (props: LottieViewProps) => <PlatformLottieView {...props} />;
