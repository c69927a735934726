import { useDevice } from './device';
import type { Appearance } from './types';

export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () => useDevice().colorScheme;
export const useFontScale: Appearance['useFontScale'] = () => useDevice().fontScale;
/** The page does this itself until the app has started. */
export const colorSurroundings: Appearance['colorSurroundings'] = (scheme) => {
  document.documentElement.classList.toggle('dark', scheme === 'dark');
};
