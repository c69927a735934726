/*
 * Folder with the letters "kr" drawn in the middle of its front.
 */
import { line } from '../draw';
import { text } from '../glyphs';
import { folder } from '../laterShapes';

export const InvoiceAccountIcon = () => line(folder(3, 5, 29, 27)) + text('kr', 16, 17.4, 10.8, 2.1, 1.4);
