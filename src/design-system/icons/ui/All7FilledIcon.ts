/*
 * The 7 sits at y 16.9, which is 0.4 below the disc's middle.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All7FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('7', 16, 16.9, 16));
