/*
 * Single downward stroke, symmetric about x = 16 with its tip at 20.5.
 */
import { line } from '../draw';

export const ChevronDownIcon = () => line('M7 13L16 20.5L25 13');
