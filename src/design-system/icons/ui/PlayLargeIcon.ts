/*
 * Uses its own triangle, 15 wide and 20 high, rather than playMark.
 */
import { grow } from '../draw';

export const PlayLargeIcon = () => grow('M9 6L24 16L9 26Z');
