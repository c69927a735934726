/*
 * Derived from ThumbsUpOutlineIcon by a half turn, not an up-down flip.
 */
import { turn } from '../draw';
import { ThumbsUpOutlineIcon } from './ThumbsUpOutlineIcon';

export const ThumbsDownOutlineIcon = () => turn(ThumbsUpOutlineIcon(), 180);
