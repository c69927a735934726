import { usePreference } from '@/core/preferences/usePreference';
import { useSystemColorScheme } from '@/design-system/theme/system';

export function useIsDarkMode(): boolean {
  const [darkMode] = usePreference('darkMode');
  const isSystemDark = useSystemColorScheme() === 'dark';
  return darkMode === 'system' ? isSystemDark : darkMode === 'on';
}
