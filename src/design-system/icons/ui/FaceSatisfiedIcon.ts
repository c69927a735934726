/*
 * Joins eyes and smile into one path, so a single call strokes both.
 */
import { line, ring } from '../draw';
import { laughingEyes, smile } from '../laterShapes';

export const FaceSatisfiedIcon = () => ring(16, 16, 13) + line(laughingEyes + smile);
