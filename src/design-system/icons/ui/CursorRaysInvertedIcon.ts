import { hollowCursor, pointers, rays } from '../cursor';

export const CursorRaysInvertedIcon = () => hollowCursor(pointers.small, rays());
