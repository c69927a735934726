/*
 * Single stroke pointing right, symmetric about y = 16, tip at x = 20.5.
 */
import { line } from '../draw';

export const ChevronRightIcon = () => line('M13 7L20.5 16L13 25');
