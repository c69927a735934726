/*
 * Uses the hollow builder with the same 'plain' variant as CursorIcon.
 */
import { hollowCursor } from '../cursor';

export const CursorInvertedIcon = () => hollowCursor('plain');
