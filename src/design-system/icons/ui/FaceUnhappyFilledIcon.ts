/*
 * The frown joins the eyes' path string, moved one unit down.
 */
import { cut, disc, line, move } from '../draw';
import { frown } from '../laterShapes';

export const FaceUnhappyFilledIcon = () =>
  cut(disc(16, 16.5, 13), line(`M12 13.5L13.5 13M18.5 13L20 13.5${move(frown, 0, 1)}`));
