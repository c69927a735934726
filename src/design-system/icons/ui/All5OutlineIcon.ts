/*
 * Ring and digit are joined as one drawing about the same middle.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All5OutlineIcon = () => ring(16, 16, 13) + text('5', 16, 16, 16);
