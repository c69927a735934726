/*
 * Arrow runs from x = 26 towards the panel edge drawn at x = 6.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const ClosePanelLeftIcon = () => line('M6 6V26') + line(arrow(26, 16, 11.45, 16, 4.55));
