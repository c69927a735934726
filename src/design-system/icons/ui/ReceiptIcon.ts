/*
 * Zigzags the lower edge between y=28 and 26, with the text above two printed rows.
 */
import { line } from '../draw';
import { text } from '../glyphs';

export const ReceiptIcon = () =>
  line('M7 4H25V25L22 28L20 26L18 28L16 26L14 28L12 26L10 28L7 25ZM11 18H13M16 18H21M11 22H13M16 22H21') +
  text('kr', 16, 11, 8, 1.7);
