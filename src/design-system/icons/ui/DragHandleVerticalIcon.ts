/*
 * Two upright bars, two units either side of the middle x = 16.
 */
import { line } from '../draw';

export const DragHandleVerticalIcon = () => line('M14 4V28M18 4V28');
