/*
 * Arrow ending three units above a box with two lights; the feet start inside its bottom edge.
 */
import { disc, frame, line } from '../draw';
import { arrow } from '../shapes';

export const DownloadToBoxIcon = () =>
  line(arrow(16, 3.5, 16, 11, 3.5)) +
  frame(3, 14, 29, 27) +
  disc(12, 20.5, 2) +
  disc(20, 20.5, 2) +
  line('M8 26V28M24 26V28');
