import type { ViewStyle } from 'react-native';

const flat = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0,
  shadowRadius: 0,
  elevation: 0,
};
export type ShadowEntry = string | typeof flat;
export type ShadowSize = 'none' | 'S' | 'M' | 'L';
export type Shadows = Record<'pressed' | 'notPressed', Record<ShadowSize, ShadowEntry>>;

const layers = (far: string, middle: string) =>
  `${far} rgba(0, 26, 102, 0.02), ${middle} rgba(0, 26, 102, 0.10), 0 0 4px -2px rgba(0, 26, 102, 0.05)`;

const allFlat = { none: flat, S: flat, M: flat, L: flat };

export const shadows: Record<'light' | 'dark', Shadows> = {
  light: {
    notPressed: {
      none: flat,
      S: layers('0 2px 8px 0', '0 2px 8px 0'),
      M: layers('0 4px 12px 0', '0 2px 8px 0'),
      L: layers('0 8px 16px 0', '0 2px 8px 0'),
    },
    pressed: {
      none: flat,
      S: layers('0 12px 16px 0', '0 4px 12px 0'),
      M: layers('0 16px 32px 4px', '0 4px 16px 0'),
      L: layers('0 24px 48px 4px', '0 4px 16px 0'),
    },
  },
  dark: { pressed: allFlat, notPressed: allFlat },
};

/** The style that draws an entry of the theme's `shadow`. */
export const shadowStyle = (entry: ShadowEntry): ViewStyle =>
  typeof entry === 'string' ? { boxShadow: entry } : {};
