/*
 * Oval eyes and a level mouth at y = 19, inside a ring.
 */
import { line, ring } from '../draw';
import { ovalEyes } from '../laterShapes';

export const FaceNeutralIcon = () => ring(16, 16, 13) + ovalEyes() + line('M11 19H21');
