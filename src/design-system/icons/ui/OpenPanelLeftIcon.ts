/*
 * Strokes a bar at x=6 with an arrow pointing right, away from it.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const OpenPanelLeftIcon = () => line(`M6 6V26${arrow(11, 16, 25.5, 16, 4.5)}`);
