/*
 * Shaft and head share the upper-right tip at (25, 7).
 */
import { line } from '../draw';

export const DiagonalUpRightIcon = () => line('M8 24L25 7M25 21V7H11');
