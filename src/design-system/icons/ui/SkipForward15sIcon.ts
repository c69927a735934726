/*
 * Adds the text after mirroring, which keeps 15 readable.
 */
import { mirror } from '../draw';
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipForward15sIcon = () => mirror(backRing()) + text('15', 16, 16, 8, 1.8);
