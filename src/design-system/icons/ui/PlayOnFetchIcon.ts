/*
 * Same box as PlayOnBoxIcon, with the arrow reversed to point down.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const PlayOnFetchIcon = () => line('M8.5 22H4V7H28V22H23.5') + line(arrow(16, 17, 16, 24.5, 3.7));
