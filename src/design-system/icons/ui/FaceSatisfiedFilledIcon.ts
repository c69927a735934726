/*
 * Eyes and smile are joined as path data, but just the eyes are raised.
 */
import { cut, disc, line, move } from '../draw';
import { laughingEyes, smile } from '../laterShapes';

export const FaceSatisfiedFilledIcon = () => cut(disc(16, 16.5, 13), line(move(laughingEyes, 0, -1) + smile));
