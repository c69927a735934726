/*
 * Uses the ring of 13 and digit size 16 common to these outlined digits.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All2OutlineIcon = () => ring(16, 16, 13) + text('2', 16, 16, 16);
