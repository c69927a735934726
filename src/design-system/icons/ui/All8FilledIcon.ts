/*
 * Each stroke of the digit is cut separately from the disc at y 16.5.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All8FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('8', 16, 16.5, 16));
