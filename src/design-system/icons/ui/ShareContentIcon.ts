/*
 * Leaves the box's top edge open, from 11.6 to 20.4, for the arrow.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const ShareContentIcon = () => line('M11.6 13H8V28H24V13H20.4') + line(arrow(16, 18.5, 16, 4, 3.3));
