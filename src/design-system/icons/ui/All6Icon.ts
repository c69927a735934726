/*
 * `text` is returned as it is; the filled icon takes `strokes` for cutting.
 */
import { text } from '../glyphs';

export const All6Icon = () => text('6', 16, 16, 20);
