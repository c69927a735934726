/*
 * Strokes the shared star without changing its size or place.
 */
import { line } from '../draw';
import { star } from '../shapes';

export const StarOutlineIcon = () => line(star);
