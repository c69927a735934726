/*
 * Solid square of 24 units a side, centred on 16,16.
 */
import { box } from '../draw';

export const StopIcon = () => box(4, 4, 28, 28, 2);
