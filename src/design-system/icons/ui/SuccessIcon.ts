/*
 * Uses its own tick, with the corner at 14.5,20, and no circle.
 */
import { line } from '../draw';

export const SuccessIcon = () => line('M10 15.5L14.5 20L23 11');
