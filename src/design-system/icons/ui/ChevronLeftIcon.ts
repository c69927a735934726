/*
 * Single stroke pointing left, symmetric about y = 16, tip at x = 11.
 */
import { line } from '../draw';

export const ChevronLeftIcon = () => line('M18.5 7L11 16L18.5 25');
