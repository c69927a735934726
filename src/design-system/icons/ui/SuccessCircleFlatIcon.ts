/*
 * Cuts the tick out, giving one uncoloured shape instead of two layers.
 */
import { cut, disc, line } from '../draw';
import { tick } from '../shapes';

export const SuccessCircleFlatIcon = () => cut(disc(16, 16, 13), line(tick));
