/*
 * The digit needs no shift; it shares the ring's middle at 16, 16.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All8OutlineIcon = () => ring(16, 16, 13) + text('8', 16, 16, 16);
