import { Appearance as NativeAppearance, useColorScheme, useWindowDimensions } from 'react-native';
import type { Appearance } from './types';

/** After `applyColorScheme` the system reports the app's own choice here. */
export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () =>
  useColorScheme() === 'dark' ? 'dark' : 'light';
export const useFontScale: Appearance['useFontScale'] = () => useWindowDimensions().fontScale;
export const applyColorScheme: Appearance['applyColorScheme'] = (scheme, followsSystem) =>
  NativeAppearance.setColorScheme(followsSystem ? 'unspecified' : scheme);
