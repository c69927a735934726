/*
 * Strokes the shared cloud path alone, with no sign added.
 */
import { line } from '../draw';
import { cloud } from '../shapes';

export const CloudIcon = () => line(cloud);
