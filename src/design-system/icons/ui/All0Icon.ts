/*
 * The bare digit takes size 20, against 16 in a disc or ring.
 */
import { text } from '../glyphs';

export const All0Icon = () => text('0', 16, 16, 20);
