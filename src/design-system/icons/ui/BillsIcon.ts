/*
 * The open corner at the right and below suggests a second note behind.
 */
import { frame, line, ring } from '../draw';

export const BillsIcon = () =>
  frame(3, 7, 26, 22) + ring(14.5, 14.5, 3.5) + line('M8 12V17M21 12V17M28 12V25H8');
