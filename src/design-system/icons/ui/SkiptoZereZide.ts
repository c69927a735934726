/*
 * Strokes a closed triangle pointing at a vertical bar on x=24.
 */
import { line } from '../draw';

export const SkiptoZereZide = () => line('M8 7L22.5 16L8 25ZM24 7V25');
