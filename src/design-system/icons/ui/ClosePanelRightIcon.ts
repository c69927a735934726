/*
 * Mirror of the left version about x = 16: 11.45 becomes 20.55.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const ClosePanelRightIcon = () => line('M26 6V26') + line(arrow(6, 16, 20.55, 16, 4.55));
