import type { ViewStyle } from 'react-native';

/** A background that runs through the colours from left to right. */
export const horizontalGradient = (...colors: string[]): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(to right, ${colors.join(', ')})`,
});
