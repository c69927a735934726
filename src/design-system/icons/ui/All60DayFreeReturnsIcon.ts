/*
 * The heart's outline stays open at the lower right, where its start at 23, 22 carries the
 * arrowhead.
 */
import { line } from '../draw';
import { text } from '../glyphs';

export const All60DayFreeReturnsIcon = () =>
  line(
    'M23 22L16 28L9 22C5.5 18.9 3 15.5 3 11A7 7 0 0 1 16 7.4A7 7 0 0 1 29 11C29 14 27.8 16.3 26 18.5M19 22H23V26',
  ) + text('60', 16, 14, 8, 1.6);
