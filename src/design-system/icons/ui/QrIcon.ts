/*
 * Frames three corner squares and leaves the fourth quarter to loose strokes.
 */
import { frame, line } from '../draw';

export const QrIcon = () =>
  frame(5, 5, 13, 13) +
  frame(19, 5, 27, 13) +
  frame(5, 19, 13, 27) +
  line('M16 6V16H12M6 16H8M20 16H26M16 20V26H22M20 20H26V26');
