/*
 * With no disc to fit into, the digit can take size 20.
 */
import { text } from '../glyphs';

export const All3Icon = () => text('3', 16, 16, 20);
