/*
 * Shifts the shared handset by 0.8,-1 before filling it.
 */
import { move, solid } from '../draw';
import { handset } from '../shapes';

export const PhoneReceiverFilledIcon = () => solid(move(handset, 0.8, -1));
