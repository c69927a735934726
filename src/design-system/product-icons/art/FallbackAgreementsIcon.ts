/*
 * Draws a certificate with five text lines, shortening from the third; its size repeats the
 * centring measures.
 */
import { centred } from '../draw/block';
import { certificate } from '../masters/certificate';

export const FallbackAgreementsIcon = () =>
  certificate(centred(132, 152, 8), { width: 132, height: 152, lines: [1, 1, 0.8, 0.55, 0.4] });
