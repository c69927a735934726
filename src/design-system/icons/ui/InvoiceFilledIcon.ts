/*
 * The letters and both text lines are holes in a solid clipped-corner page.
 */
import { cut, grow, line } from '../draw';
import { strokes } from '../glyphs';

export const InvoiceFilledIcon = () =>
  cut(grow('M7 4H19.6L25 9.4V28H7Z'), ...strokes('kr', 16, 12.45, 7.3, 1.5, 1.4), line('M12 21H20M12 24H17'));
