import { useDevice } from './device';
import type { Appearance } from './types';

export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () => useDevice().colorScheme;
export const useFontScale: Appearance['useFontScale'] = () => useDevice().fontScale;
/** The page does this itself until the app has started. */
export const applyColorScheme: Appearance['applyColorScheme'] = (scheme) => {
  document.documentElement.classList.toggle('dark', scheme === 'dark');
};
