/*
 * Adds a settled heap of sand to the bottom of HourglassIcon.
 */
import { grow } from '../draw';
import { HourglassIcon } from './HourglassIcon';

export const HourglassFinishedIcon = () => HourglassIcon() + grow('M16 20.4L20.9 25.3V25.9H11.1V25.3Z', 0.3);
