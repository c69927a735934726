/*
 * Disc and digit share the middle 16, 16.5, so move them together.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All9FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('9', 16, 16.5, 16));
