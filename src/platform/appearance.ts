import { useColorScheme, useWindowDimensions } from 'react-native';
import type { Appearance } from './types';

export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () =>
  useColorScheme() === 'dark' ? 'dark' : 'light';
export const useFontScale: Appearance['useFontScale'] = () => useWindowDimensions().fontScale;
export const colorSurroundings: Appearance['colorSurroundings'] = () => {};
