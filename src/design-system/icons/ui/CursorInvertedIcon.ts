import { hollowCursor, pointers } from '../cursor';

export const CursorInvertedIcon = () => hollowCursor(pointers.large);
