/*
 * The ring runs clockwise from 105 to 60 degrees, ending at the arrowhead's corner.
 */
import { arc, line } from '../draw';
import { text } from '../glyphs';

export const All24HoursIcon = () =>
  line(arc(16, 16, 12, 105, 60)) + line('M26.4 5.3V10H21.7') + text('24', 16, 16, 8.6, 1.6);
