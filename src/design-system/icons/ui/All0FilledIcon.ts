/*
 * Spreads the digit's strokes into `cut`, so each is a cutter of its own.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All0FilledIcon = () => cut(disc(16, 16, 13), ...strokes('0', 16, 16, 16));
