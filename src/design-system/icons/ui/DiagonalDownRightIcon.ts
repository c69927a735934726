/*
 * Shaft and head share the lower-right tip at (25, 25).
 */
import { line } from '../draw';

export const DiagonalDownRightIcon = () => line('M8 8L25 25M25 11V25H11');
