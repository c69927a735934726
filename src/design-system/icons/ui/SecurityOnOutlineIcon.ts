/*
 * Strokes SecurityOnIcon's tick coordinates inside an outlined shield.
 */
import { line } from '../draw';
import { shield } from '../shapes';

export const SecurityOnOutlineIcon = () => line(shield) + line('M13 16L15.6 19L20 14');
