/*
 * Two level bars, two units either side of the middle y = 16.
 */
import { line } from '../draw';

export const DragHandleHorisontalIcon = () => line('M4 14H28M4 18H28');
