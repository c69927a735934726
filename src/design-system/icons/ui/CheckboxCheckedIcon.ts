/*
 * The tick is a hole in the box, so the background shows through.
 */
import { box, cut, line } from '../draw';

export const CheckboxCheckedIcon = () => cut(box(3, 3, 29, 29, 2.08), line('M9.8 15.8L14 20L22.6 11.7', 1.7));
