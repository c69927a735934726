/*
 * Draws a hook with a half circle of radius 5.5 and an arrowhead at 10, 12.
 */
import { line } from '../draw';

export const UndoIcon = () => line('M10 12H16.5A5.5 5.5 0 0 1 16.5 23H14.7M13.5 8.5L10 12L13.5 15.5');
