/*
 * Filled form of the tag path that TagIcon strokes.
 */
import { grow } from '../draw';
import { tag } from '../shapes';

export const TagFilledIcon = () => grow(tag);
