/*
 * Cuts two bars of 8.5, crossing at 16,16, out of the shield.
 */
import { cut, grow, line } from '../draw';
import { shield } from '../shapes';

export const SecurityPlusIcon = () => cut(grow(shield), line('M11.75 16H20.25'), line('M16 11.75V20.25'));
