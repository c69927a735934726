/*
 * One path holds the clipped-corner body, the shutter and the label.
 */
import { line } from '../draw';

export const FloppyIcon = () => line('M5 5H21.1L27 10.9V27H5ZM9 5V12H19V5M12 8V9M10 27V19H22V27');
