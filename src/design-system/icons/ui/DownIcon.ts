/*
 * Centred arrow; the second point passed, (16, 26), is the tip.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const DownIcon = () => line(arrow(16, 6, 16, 26, 8.2));
