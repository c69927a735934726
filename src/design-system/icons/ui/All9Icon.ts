/*
 * Keeps the position and size of the bare digits from 2 to 8.
 */
import { text } from '../glyphs';

export const All9Icon = () => text('9', 16, 16, 20);
