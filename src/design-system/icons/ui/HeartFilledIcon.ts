/*
 * Solid form of the same heart path that the outline version strokes.
 */
import { grow } from '../draw';
import { heart } from '../laterShapes';

export const HeartFilledIcon = () => grow(heart);
