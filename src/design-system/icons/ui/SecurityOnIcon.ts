/*
 * Cuts a tick, with its corner at 15.6,19, out of the shield.
 */
import { cut, grow, line } from '../draw';
import { shield } from '../shapes';

export const SecurityOnIcon = () => cut(grow(shield), line('M13 16L15.6 19L20 14'));
