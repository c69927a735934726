/*
 * Cuts the face out of a disc, with the eyes raised one unit.
 */
import { cut, disc, line, move } from '../draw';
import { laugh, laughingEyes } from '../laterShapes';

export const FaceHappyFilledIcon = () => cut(disc(16, 16, 13), line(move(laughingEyes, 0, -1)), laugh());
