/*
 * Keeps the filled icon's x of 15.4, so the two versions match.
 */
import { ring } from '../draw';
import { text } from '../glyphs';

export const All1OutlineIcon = () => ring(16, 16, 13) + text('1', 15.4, 16, 16);
