/*
 * Size 20 makes it a quarter larger than the 8 in the ring.
 */
import { text } from '../glyphs';

export const All8Icon = () => text('8', 16, 16, 20);
