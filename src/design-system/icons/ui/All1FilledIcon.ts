/*
 * The 1 stands at x 15.4, slightly left of the disc's middle.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All1FilledIcon = () => cut(disc(16, 16, 13), ...strokes('1', 15.4, 16, 16));
