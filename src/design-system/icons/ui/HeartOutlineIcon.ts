/*
 * Strokes the shared heart path, so both versions keep one contour.
 */
import { line } from '../draw';
import { heart } from '../laterShapes';

export const HeartOutlineIcon = () => line(heart);
