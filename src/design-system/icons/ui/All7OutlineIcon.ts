/*
 * Drops the 7 by 0.4 below the ring's middle, as the filled icon does.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All7OutlineIcon = () => ring(16, 16, 13) + text('7', 16, 16.4, 16);
