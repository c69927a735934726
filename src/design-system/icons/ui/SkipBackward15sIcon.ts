/*
 * Same layout as SkipBack10sIcon; just the number differs.
 */
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipBackward15sIcon = () => backRing() + text('15', 16, 16, 8, 1.8);
