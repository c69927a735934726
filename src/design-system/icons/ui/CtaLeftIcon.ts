/*
 * Left arrow drawn with a heavier 2.4 stroke, tip at x = 6.2.
 */
import { line } from '../draw';

export const CtaLeftIcon = () => line('M25.1 16H6.2M15 7.2L6.2 16L15 24.8', 2.4);
