/*
 * Ring and digit stay at y 16, while the filled icon uses 16.5.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All3OutlineIcon = () => ring(16, 16, 13) + text('3', 16, 16, 16);
