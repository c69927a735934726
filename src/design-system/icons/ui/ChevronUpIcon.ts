/*
 * Upward stroke symmetric about x = 16, with its tip at y = 12.
 */
import { line } from '../draw';

export const ChevronUpIcon = () => line('M7 19.5L16 12L25 19.5');
