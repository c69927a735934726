/*
 * Cuts a 6-wide cross from the shield, one diagonal at a time.
 */
import { cut, grow, line } from '../draw';
import { shield } from '../shapes';

export const SecurityOffIcon = () => cut(grow(shield), line('M13 13L19 19'), line('M19 13L13 19'));
