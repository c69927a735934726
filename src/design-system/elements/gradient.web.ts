import type { ViewStyle } from 'react-native';

export const horizontalGradient = (...colors: string[]) =>
  ({ backgroundImage: `linear-gradient(to right, ${colors.join(', ')})` }) as ViewStyle;
