/*
 * Draws one vertical arrow on the centre line, spanning y 6 to 26.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const UpIcon = () => line(arrow(16, 26, 16, 6, 8.2));
