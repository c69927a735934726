/*
 * Returns the digit alone, centred on 16, 16 at size 20.
 */
import { text } from '../glyphs';

export const All5Icon = () => text('5', 16, 16, 20);
