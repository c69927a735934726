/*
 * Uses the filled version's scale and centre, so the letters match in place.
 */
import { frame, scale } from '../draw';
import { kiLetters } from '../laterShapes';

export const KIOutlineIcon = () => frame(3, 3, 29, 29, 2) + scale(kiLetters(), 0.7, 15.7, 17.1);
