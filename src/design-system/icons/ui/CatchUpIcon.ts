/*
 * Clock hands inside an open arc; the arrow corner (5.6, 10) lies 12 from the centre, on the arc.
 */
import { arc, line } from '../draw';

export const CatchUpIcon = () =>
  line(arc(16, 16, 12, 300, 240)) + line('M5.6 5.3V10H10.3M16 11V16.5L18.8 20');
