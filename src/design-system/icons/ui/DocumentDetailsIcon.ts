/*
 * Magnifier over an open page; its handle starts just inside the lens rim.
 */
import { line, ring } from '../draw';
import { openPage } from '../laterShapes';

export const DocumentDetailsIcon = () =>
  line(openPage(14, 17)) + ring(17.5, 20.5, 5.5) + line('M21 24L24 27');
