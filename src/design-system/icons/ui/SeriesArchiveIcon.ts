/*
 * Tops the frame with a slanted band, above a left arrow and its dash.
 */
import { frame, line } from '../draw';

export const SeriesArchiveIcon = () =>
  frame(3, 5, 29, 27) +
  line('M4 11H28M9 11L14 6M19 11L24 6', 2, 'flat') +
  line('M17 18.2H10M13 15.2L10 18.2L13 21.2M20.7 18.2H23');
