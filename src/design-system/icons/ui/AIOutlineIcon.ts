/*
 * Scales the letters exactly as the filled icon does, to fit the frame.
 */
import { frame, scale } from '../draw';
import { aiLetters } from '../laterShapes';

export const AIOutlineIcon = () => frame(3, 3, 29, 29, 2) + scale(aiLetters(), 0.7, 14.5, 15.67);
