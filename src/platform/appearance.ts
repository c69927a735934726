import { Appearance as NativeAppearance, useColorScheme, useWindowDimensions } from 'react-native';
import type { Appearance } from './types';

/** While the app has colours of its own, the system takes them for its own, too. */
export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () =>
  useColorScheme() === 'dark' ? 'dark' : 'light';
export const useFontScale: Appearance['useFontScale'] = () => useWindowDimensions().fontScale;
export const applyColorScheme: Appearance['applyColorScheme'] = (scheme, followsSystem) =>
  NativeAppearance.setColorScheme(followsSystem ? 'unspecified' : scheme);
