/*
 * Disc and digit share y 16; the filled icons from 3 on use 16.5.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All2FilledIcon = () => cut(disc(16, 16, 13), ...strokes('2', 16, 16, 16));
