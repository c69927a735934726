/*
 * The 1 stands at x 14, two units left of the other bare digits.
 */
import { text } from '../glyphs';

export const All1Icon = () => text('1', 14, 16, 20);
