/*
 * Cuts the bar out, so the background shows through the minus.
 */
import { cut, disc, line } from '../draw';

export const MinusCircleFilledIcon = () => cut(disc(16, 16, 13), line('M11 16H21'));
