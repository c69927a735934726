/*
 * Starts the handle at 10.6,21.4, by the lens ring's lower left edge.
 */
import { line, ring } from '../draw';

export const SearchIcon = () => ring(18, 14, 11) + line('M10.6 21.4L4 28');
