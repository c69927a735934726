export type FontFace = { fontFamily: string; fontWeight: 'normal'; fontStyle: 'normal' | 'italic' };

const face = (fontFamily: string, fontStyle: FontFace['fontStyle'] = 'normal'): FontFace => ({
  fontFamily,
  fontWeight: 'normal',
  fontStyle,
});

/** The family carries the weight; `italic` is the platform's own family. */
export const fonts = {
  regular: face('VeltrumArdveneUI-Normal'),
  light: face('VeltrumArdveneUI-Light'),
  medium: face('VeltrumArdveneUI-Medium'),
  bold: face('VeltrumArdveneUI-Bold'),
  italic: face('normal', 'italic'),
  regularItalic: face('VeltrumArdvene-Normal', 'italic'),
  heavy: face('VeltrumArdvene-ExtraBoldSlanted'),
};
export type Fonts = typeof fonts;

/** The phone draws the titles of headers itself, and only by a family's name. */
export const headerFont = 'VeltrumArdvene-Bold';

export type TextSize = '2XS' | 'XS' | 'S' | 'M' | 'L' | 'XL' | '2XL';
export type TextSizeFamily = 'text' | 'title' | 'display';
export type TextMeasure = { fontSize: number; lineHeight: number };

const measure = (fontSize: number, lineHeight: number): TextMeasure => ({ fontSize, lineHeight });

export const textSizes: Record<TextSizeFamily, Record<TextSize, TextMeasure>> = {
  text: {
    '2XL': measure(24, 34),
    XL: measure(24, 34),
    L: measure(20, 28),
    M: measure(18, 26),
    S: measure(16, 22),
    XS: measure(14, 20),
    '2XS': measure(12, 16),
  },
  title: {
    '2XL': measure(56, 64),
    XL: measure(48, 56),
    L: measure(40, 48),
    M: measure(32, 36),
    S: measure(24, 30),
    XS: measure(20, 26),
    '2XS': measure(16, 22),
  },
  display: {
    '2XL': measure(48, 48),
    XL: measure(48, 48),
    L: measure(48, 48),
    M: measure(48, 48),
    S: measure(36, 36),
    XS: measure(24, 24),
    '2XS': measure(24, 24),
  },
};
