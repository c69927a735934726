/*
 * The arrow's tip is at 9,10, pointing away from the solid box.
 */
import { box, line } from '../draw';

export const PictureinPictureOutIcon = () =>
  line('M25 13.5V6H5V19H10M12.7 13.7L9 10M9 13.7V10H12.7') + box(13, 16, 28, 27, 1);
