import { useDevice } from './device';
import type { Appearance } from './types';

export const useSystemColorScheme: Appearance['useSystemColorScheme'] = () => useDevice().colorScheme;
export const useFontScale: Appearance['useFontScale'] = () => useDevice().fontScale;
