/*
 * Chevrons point apart, with tips at y = 8 and y = 24.
 */
import { line } from '../draw';

export const ExpandIcon = () => line('M11 13L16 8L21 13M11 19L16 24L21 19');
