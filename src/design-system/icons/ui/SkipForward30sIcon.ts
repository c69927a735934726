/*
 * Keeps 30 outside the mirror call, so its digits are not reversed.
 */
import { mirror } from '../draw';
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipForward30sIcon = () => mirror(backRing()) + text('30', 16, 16, 8, 1.8);
