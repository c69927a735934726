/*
 * Leaves a gap in the box's lower edge for an upward arrow.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const PlayOnBoxIcon = () => line('M8.5 22H4V7H28V22H23.5') + line(arrow(16, 24.5, 16, 17, 3.7));
