import type { ApplyColorScheme } from './types';

/** The page does this itself until the app has started. */
export const applyColorScheme: ApplyColorScheme = (scheme) => {
  document.documentElement.classList.toggle('dark', scheme === 'dark');
};
