/*
 * The large sparkle spans 5.25 to 26.75; the small one sits upper right.
 */
import { sparkle } from '../laterShapes';

export const AISymbolIcon = () => sparkle(16, 16, 10.75) + sparkle(24, 8, 3.2);
