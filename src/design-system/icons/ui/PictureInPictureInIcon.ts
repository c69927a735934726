/*
 * Points the arrow at the solid box; the screen outline stops short of it.
 */
import { box, line } from '../draw';

export const PictureInPictureInIcon = () =>
  line('M27 12.65V4H3V19H9M8 9L12 13M12 8V13H7') + box(13, 16, 30, 29, 1);
