/*
 * Sets the shared gauge to 1, at the same place as its siblings.
 */
import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const DrevelMaksIcon = () => gauge(block(124, 132), 1);
