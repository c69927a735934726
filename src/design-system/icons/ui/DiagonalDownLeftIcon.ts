/*
 * Shaft and head meet at (7, 25); both head arms are 14 long.
 */
import { line } from '../draw';

export const DiagonalDownLeftIcon = () => line('M24 8L7 25M7 11V25H21');
