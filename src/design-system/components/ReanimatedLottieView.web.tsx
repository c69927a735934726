/** A browser's player takes no animated values. */
export { LottieView as ReanimatedLottieView } from './LottieView';
