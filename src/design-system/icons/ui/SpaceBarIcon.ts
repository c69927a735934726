/*
 * Strokes a wide bracket, 24 across and open at the top.
 */
import { line } from '../draw';

export const SpaceBarIcon = () => line('M4 12V20H28V12');
