/*
 * Centres the text 10 inside the shared backRing.
 */
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipBack10sIcon = () => backRing() + text('10', 16, 16, 8, 1.8);
