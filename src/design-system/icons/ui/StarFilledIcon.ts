/*
 * Filled form of the star path that StarOutlineIcon strokes.
 */
import { grow } from '../draw';
import { star } from '../shapes';

export const StarFilledIcon = () => grow(star);
