import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { usePreference } from '@/core/preferences/usePreference';
import { headerFont, textSizes } from '@/design-system/theme/fonts';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

const blurs = { system: 'regular', on: 'dark', off: 'light' } as const;

/** The header that screens have unless they say otherwise. */
export function useGetDefaultScreenOptions(): NativeStackNavigationOptions {
  const { colors } = useKvadra().theme;
  const [darkMode] = usePreference('darkMode');
  return {
    headerStyle: { backgroundColor: colors['bg-neutral-primary_base'] },
    headerBlurEffect: blurs[darkMode],
    headerTransparent: false,
    headerLargeTitleEnabled: true,
    headerTintColor: colors['fg-interactive-primary'],
    headerTitleStyle: {
      fontFamily: headerFont,
      color: colors['text-neutral-primary'],
      fontSize: textSizes.title.XS.fontSize,
    },
  };
}
