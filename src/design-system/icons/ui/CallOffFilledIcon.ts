/*
 * Shifts the handset one right and one up before striking it.
 */
import { move, solid } from '../draw';
import { handset, struck } from '../shapes';

export const CallOffFilledIcon = () => struck(solid(move(handset, 1, -1)));
