/*
 * Shaft and head share the upper-left tip at (7, 7).
 */
import { line } from '../draw';

export const DiagonalUpLeftIcon = () => line('M24 24L7 7M7 21V7H21');
