/*
 * Places a disc of 8 inside a ring of 13, both centred on 16,16.
 */
import { disc, ring } from '../draw';

export const LiveIcon = () => ring(16, 16, 13) + disc(16, 16, 8);
