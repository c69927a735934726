/*
 * Passes the digit the same position and size as the filled icon.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All0OutlineIcon = () => ring(16, 16, 13) + text('0', 16, 16, 16);
