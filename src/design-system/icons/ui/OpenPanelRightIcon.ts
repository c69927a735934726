/*
 * Places the bar at x=25.5 and points the arrow left.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const OpenPanelRightIcon = () => line(`M25.5 6V26${arrow(20.5, 16, 6, 16, 4.5)}`);
