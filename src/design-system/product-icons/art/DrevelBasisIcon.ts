/*
 * Sets the shared gauge to 0.2, the lowest of the three Drevel gauges.
 */
import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const DrevelBasisIcon = () => gauge(block(124, 132), 0.2);
