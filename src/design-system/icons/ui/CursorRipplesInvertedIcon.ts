import { hollowCursor, pointers, ripples } from '../cursor';

export const CursorRipplesInvertedIcon = () => hollowCursor(pointers.small, ripples());
