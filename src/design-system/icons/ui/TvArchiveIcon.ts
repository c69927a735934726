/*
 * Joins a frame, a foot line and a left-pointing arrow into one path.
 */
import { frame, line } from '../draw';
import { arrow } from '../shapes';

export const TvArchiveIcon = () =>
  frame(3, 5, 29, 24) + line('M11 26H21M20 14.7H23.5') + line(arrow(16.5, 14.7, 9, 14.7, 3));
