/*
 * Shifts the 4 to x 15.6 like the filled icon, but keeps y 16.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All4OutlineIcon = () => ring(16, 16, 13) + text('4', 15.6, 16, 16);
