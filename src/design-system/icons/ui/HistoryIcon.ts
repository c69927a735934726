/*
 * Clock hands inside an open arc whose arrowhead points down at (6, 18).
 */
import { arc, line } from '../draw';

export const HistoryIcon = () =>
  line(arc(17, 16, 11, 260, 226)) + line('M2.9 15.9L6 18L8.6 15.7M16 10.5V16.2L19.5 19.7');
