import { createContext, useContext, useSyncExternalStore } from 'react';
import { useDevice } from '@/platform/simulated-phone/device';

/** Enlarges a part of the page on its own, so that text sizes can be seen side by side. */
export const FontScaleContext = createContext<number | undefined>(undefined);

export const useSystemColorScheme = (): 'light' | 'dark' => useDevice().colorScheme;

export function useFontScale(): number {
  const { fontScale } = useDevice();
  return useContext(FontScaleContext) ?? fontScale;
}

/** What the app itself must enlarge text by: all of it, since a browser knows no such setting. */
export const useOwnFontScale = useFontScale;

const reducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
const subscribe = (listener: () => void) => {
  reducedMotion.addEventListener('change', listener);
  return () => reducedMotion.removeEventListener('change', listener);
};

/** True when the user has asked the system for less motion: then things appear in place. */
export const useReduceMotion = () => useSyncExternalStore(subscribe, () => reducedMotion.matches);
