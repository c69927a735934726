/*
 * Passes a width of 1 to both frame and letter strokes.
 */
import { frame, line } from '../draw';

export const Kvadra1pxIcon = () =>
  frame(4, 4, 28, 28, 1, 1) + line('M11.5 10V22M20.5 10L11.5 17.5M14.8 14.8L20.5 22', 1);
