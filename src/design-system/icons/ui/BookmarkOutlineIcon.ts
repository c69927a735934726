/*
 * Draws the ribbon where it is defined, without the filled icon's small move.
 */
import { line } from '../draw';
import { ribbon } from '../laterShapes';

export const BookmarkOutlineIcon = () => line(ribbon);
