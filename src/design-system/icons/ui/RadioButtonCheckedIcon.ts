/*
 * Adds a radius-6 dot to the ring RadioButtonUncheckedIcon draws.
 */
import { disc, ring } from '../draw';

export const RadioButtonCheckedIcon = () => ring(16, 16, 13) + disc(16, 16, 6);
