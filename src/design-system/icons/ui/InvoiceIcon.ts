/*
 * Stroked page with "kr" above the same two text lines as the filled version.
 */
import { line } from '../draw';
import { text } from '../glyphs';
import { page } from '../shapes';

export const InvoiceIcon = () =>
  line(page(6, 3, 26, 29, 6)) + text('kr', 15.6, 13.3, 7.8, 1.5, 1.4) + line('M12 21H20M12 24H17');
