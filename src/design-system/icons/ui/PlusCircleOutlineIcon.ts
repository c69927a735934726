/*
 * Strokes both bars in one path, crossing at the ring's centre.
 */
import { line, ring } from '../draw';

export const PlusCircleOutlineIcon = () => ring(16, 16, 13) + line('M11 16H21M16 11V21');
