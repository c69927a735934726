/*
 * Cuts a round hole at 16,14.1 out of the grown pin.
 */
import { cut, disc, grow } from '../draw';
import { pin } from '../shapes';

export const LocationFilledIcon = () => cut(grow(pin), disc(16, 14.1, 5.5));
