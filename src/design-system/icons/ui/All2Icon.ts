/*
 * Stays at x 16, without the sideways shift that the 1 has.
 */
import { text } from '../glyphs';

export const All2Icon = () => text('2', 16, 16, 20);
