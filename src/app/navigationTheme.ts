import type { Theme } from '@react-navigation/native';
import type { Kvadra } from '@/design-system/theme/KvadraProvider';

/** Our theme in the navigation's words. */
export const navigationTheme = ({ theme, themeMode }: Pick<Kvadra, 'theme' | 'themeMode'>): Theme => ({
  dark: themeMode === 'dark',
  colors: {
    background: theme.colors['bg-neutral-primary'],
    card: theme.colors['bg-neutral-primary'],
    border: theme.colors['border-neutral-primary'],
    notification: theme.colors['fg-attention-primary'],
    primary: theme.colors['fg-interactive-primary'],
    text: theme.colors['text-neutral-primary'],
  },
  fonts: theme.fonts,
});
