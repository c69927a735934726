/*
 * Framed large sparkle in the centre, with a small one at its upper right.
 */
import { frame } from '../draw';
import { sparkle } from '../laterShapes';

export const KISymbolOutlineIcon = () => frame(3, 3, 29, 29, 2) + sparkle(16, 16, 7.7) + sparkle(22, 10, 2.2);
