/*
 * Draws the shared mark inside a ring instead of cutting it.
 */
import { ring } from '../draw';
import { info } from '../shapes';

export const InfoCircleOutlineIcon = () => ring(16, 16, 13) + info();
