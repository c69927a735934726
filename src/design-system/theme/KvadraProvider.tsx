import { createContext, type ReactNode, useContext, useState } from 'react';
import { type Fonts, fonts } from './fonts';
import { type Shadows, shadows } from './shadows';
import { useSystemColorScheme } from './system';
import { type Colors, colors, type RadiusScale, radius, type SpacingScale, spacing } from './tokens';

export type ThemeMode = 'light' | 'dark';

export interface KvadraTheme {
  colors: Colors;
  spacing: SpacingScale;
  radii: RadiusScale;
  shadow: Shadows;
  fonts: Fonts;
}

export interface Kvadra {
  theme: KvadraTheme;
  themeMode: ThemeMode;
  /** Replaces the theme at once; lasts until the system's scheme or `themeMode` changes. */
  changeModes(color: ThemeMode, spacingMode: 'default', radiusMode: 'default'): void;
}

const themeOf = (
  color: ThemeMode,
  spacingMode: 'default' = 'default',
  radiusMode: 'default' = 'default',
): KvadraTheme => ({
  colors: colors[color],
  spacing: spacing[spacingMode],
  radii: radius[radiusMode],
  shadow: shadows[color],
  fonts,
});

/** Only for who gives a part of the app a theme; everyone else reads it with `useKvadra`. */
export const KvadraContext = createContext<Kvadra | undefined>(undefined);

export function KvadraProvider({
  defaultColorMode = 'auto',
  children,
}: {
  defaultColorMode?: ThemeMode | 'auto';
  children?: ReactNode;
}) {
  const systemScheme = useSystemColorScheme();
  const themeMode = defaultColorMode === 'auto' ? systemScheme : defaultColorMode;
  const [state, setState] = useState(() => ({ systemScheme, themeMode, theme: themeOf(themeMode) }));

  let { theme } = state;
  if (state.systemScheme !== systemScheme || state.themeMode !== themeMode) {
    // Set while drawing, so that no frame shows the old colours.
    theme = themeOf(themeMode);
    setState({ systemScheme, themeMode, theme });
  }

  const changeModes: Kvadra['changeModes'] = (...modes) =>
    setState((current) => ({ ...current, theme: themeOf(...modes) }));

  return <KvadraContext value={{ theme, themeMode, changeModes }}>{children}</KvadraContext>;
}

export function useKvadra(): Kvadra {
  const kvadra = useContext(KvadraContext);
  if (!kvadra) throw new Error('useKvadra must be used within a KvadraProvider');
  return kvadra;
}
