/*
 * Repeats SkipBack10sIcon's text position and size with 30 as label.
 */
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipBackward30sIcon = () => backRing() + text('30', 16, 16, 8, 1.8);
