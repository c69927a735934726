/*
 * Five pieces, each paired with its own colour and arranged in three rows. Most meet along the
 * seam at x = 16; the blue disc overlaps it slightly.
 */
import { disc, solid } from '../draw';

export const FigmaDudovuraVevi = () =>
  [
    [solid('M16 3H11.83A4.33 4.33 0 0 0 11.83 11.67H16Z'), '#F24E1E'],
    [solid('M16 3H20.17A4.33 4.33 0 0 1 20.17 11.67H16Z'), '#FF7262'],
    [solid('M16 11.67H11.83A4.33 4.33 0 0 0 11.83 20.33H16Z'), '#A259FF'],
    [disc(20.25, 16, 4.3), '#1ABCFE'],
    [solid('M16 20.33H11.83A4.33 4.33 0 1 0 16 24.67Z'), '#0ACF83'],
  ] as const;
