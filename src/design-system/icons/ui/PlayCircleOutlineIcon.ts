/*
 * Strokes a closed triangle in a ring, pointing right to 21,16.
 */
import { line, ring } from '../draw';

export const PlayCircleOutlineIcon = () => ring(16, 16, 13) + line('M13 11L21 16L13 21Z');
