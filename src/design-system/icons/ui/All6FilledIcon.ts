/*
 * The digit's y has to follow the disc's 16.5 to stay centred.
 */
import { cut, disc } from '../draw';
import { strokes } from '../glyphs';

export const All6FilledIcon = () => cut(disc(16, 16.5, 13), ...strokes('6', 16, 16.5, 16));
