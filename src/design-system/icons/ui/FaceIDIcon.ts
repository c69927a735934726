/*
 * Scan corners around a head whose shoulders are symmetric about x = 16.
 */
import { line, ring } from '../draw';
import { cornerMarks } from '../laterShapes';

export const FaceIDIcon = () =>
  line(cornerMarks(3, 3, 29, 29, 6)) + ring(16, 13, 6) + line('M9.7 22A7 7 0 0 1 22.3 22');
