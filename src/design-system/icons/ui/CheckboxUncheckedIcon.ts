/*
 * Empty rounded frame on the same 3 to 29 bounds as the checked box.
 */
import { frame } from '../draw';

export const CheckboxUncheckedIcon = () => frame(3, 3, 29, 29, 2);
