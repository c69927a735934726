/*
 * Disc and digit both sit at y 16.5, half a unit below the outlined icon.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All3FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('3', 16, 16.5, 16));
