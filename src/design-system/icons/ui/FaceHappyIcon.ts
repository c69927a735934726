/*
 * Shared eyes and laugh drawn at their unshifted positions inside a ring.
 */
import { line, ring } from '../draw';
import { laugh, laughingEyes } from '../laterShapes';

export const FaceHappyIcon = () => ring(16, 16, 13) + line(laughingEyes) + laugh();
