/*
 * Fixed wedge from twelve o'clock clockwise through 135 degrees, three eighths of a turn; it takes
 * no progress value.
 */
import { grow, ring } from '../draw';

export const DownloadProgressCircleIcon = () => ring(16, 16, 13) + grow('M16 16V5A11 11 0 0 1 23.78 23.78Z');
