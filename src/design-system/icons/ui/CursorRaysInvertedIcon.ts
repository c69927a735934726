/*
 * Hollow counterpart of CursorRaysIcon, selected by the same 'rays' key.
 */
import { hollowCursor } from '../cursor';

export const CursorRaysInvertedIcon = () => hollowCursor('rays');
