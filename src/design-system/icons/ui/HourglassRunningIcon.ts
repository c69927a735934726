/*
 * Adds sand above the neck, two falling grains and a growing heap to the empty glass.
 */
import { disc, grow } from '../draw';
import { HourglassIcon } from './HourglassIcon';

export const HourglassRunningIcon = () =>
  HourglassIcon() +
  grow('M12.9 9.1H19.1L16 12.5Z', 0.3) +
  disc(16, 19.5, 0.5) +
  disc(16, 21.5, 0.5) +
  grow('M16 23.3L20.4 25.9H11.6Z', 0.3);
