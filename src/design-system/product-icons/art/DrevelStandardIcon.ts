/*
 * Sets the shared gauge to 0.5, between the Basis and Maks settings.
 */
import { block } from '../draw/block';
import { gauge } from '../masters/gauge';

export const DrevelStandardIcon = () => gauge(block(124, 132), 0.5);
