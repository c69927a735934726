/*
 * Digit and ring share y 16, half a unit above the filled icon.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All9OutlineIcon = () => ring(16, 16, 13) + text('9', 16, 16, 16);
