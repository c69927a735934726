/*
 * Strokes the whole thumb and frames the cuff from x=5 to 11.
 */
import { frame, line } from '../draw';
import { thumb } from '../laterShapes';

export const ThumbsUpOutlineIcon = () => line(thumb) + frame(5, 13, 11, 27);
