/*
 * The digit is a hole, so whatever lies behind the disc shows through.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All5FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('5', 16, 16.5, 16));
