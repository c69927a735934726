/*
 * Gives ThumbsUpFilledIcon a half turn, which puts the cuff on the right.
 */
import { turn } from '../draw';
import { ThumbsUpFilledIcon } from './ThumbsUpFilledIcon';

export const ThumbsDownFilledIcon = () => turn(ThumbsUpFilledIcon(), 180);
