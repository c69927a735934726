/*
 * Cuts the thumb away left of x=11, leaving a gap beside the cuff.
 */
import { box, cut, grow } from '../draw';
import { thumb } from '../laterShapes';

export const ThumbsUpFilledIcon = () => cut(grow(thumb, 0.5), box(0, 0, 11, 32)) + box(6, 14, 10, 26, 1);
