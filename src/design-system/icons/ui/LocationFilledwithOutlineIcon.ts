/*
 * Backs LocationFilledIcon with a white pin, grown wider and with a smaller hole, as a rim.
 */
import { cut, disc, grow } from '../draw';
import { pin } from '../shapes';
import { LocationFilledIcon } from './LocationFilledIcon';

export const LocationFilledwithOutlineIcon = () =>
  [[cut(grow(pin, 3), disc(16, 14.1, 3.5)), 'white'], LocationFilledIcon()] as const;
