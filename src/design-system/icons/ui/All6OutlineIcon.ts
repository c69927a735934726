/*
 * The digit is added to the ring, not cut, so `text` serves here.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All6OutlineIcon = () => ring(16, 16, 13) + text('6', 16, 16, 16);
