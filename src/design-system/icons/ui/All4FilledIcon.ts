/*
 * The 4 is shifted to x 15.6, but shares the disc's y of 16.5.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All4FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('4', 15.6, 16.5, 16));
