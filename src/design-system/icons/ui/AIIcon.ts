/*
 * Draws the letters at full size, with no square around them.
 */
import { aiLetters } from '../laterShapes';

export const AIIcon = () => aiLetters();
