/*
 * Rings the same 16,14.1 centre that LocationFilledIcon cuts out.
 */
import { line, ring } from '../draw';
import { pin } from '../shapes';

export const LocationIcon = () => line(pin) + ring(16, 14.1, 6.5);
