import { line } from '../draw';
import { ribbon } from '../shapes';

export const BookmarkOutlineIcon = () => line(ribbon);
