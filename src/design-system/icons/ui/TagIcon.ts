/*
 * Strokes the shared tag path as the outline of TagFilledIcon.
 */
import { line } from '../draw';
import { tag } from '../shapes';

export const TagIcon = () => line(tag);
