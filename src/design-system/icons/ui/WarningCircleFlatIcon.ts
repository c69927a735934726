/*
 * Cuts the exclamation mark out of the disc, so the icon needs no second colour.
 */
import { cut, disc } from '../draw';
import { exclamation } from '../shapes';

export const WarningCircleFlatIcon = () => cut(disc(16, 16, 13), exclamation(8.5, 18.5, 22, 1.4));
