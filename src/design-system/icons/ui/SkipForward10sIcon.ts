/*
 * Mirrors just the ring, since a mirrored 10 would read backwards.
 */
import { mirror } from '../draw';
import { text } from '../glyphs';
import { backRing } from '../laterShapes';

export const SkipForward10sIcon = () => mirror(backRing()) + text('10', 16, 16, 8, 1.8);
