/*
 * Asks the shared cursor builder for its variant without extra marks.
 */
import { cursor } from '../cursor';

export const CursorIcon = () => cursor('plain');
