/*
 * Small screen inside corner marks that sit four to five units further out.
 */
import { frame, line } from '../draw';
import { cornerMarks } from '../laterShapes';

export const FullScreenIcon = () => frame(7, 10, 25, 22) + line(cornerMarks(3, 5, 29, 27, 6));
