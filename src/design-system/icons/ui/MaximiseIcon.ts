/*
 * Strokes marks at the corners of the 4,4 to 28,28 square.
 */
import { line } from '../draw';
import { cornerMarks } from '../laterShapes';

export const MaximiseIcon = () => line(cornerMarks(4, 4, 28, 28, 9));
