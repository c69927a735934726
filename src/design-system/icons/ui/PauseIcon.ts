/*
 * Strokes two bars 10 high and 4 apart, without a ring.
 */
import { line } from '../draw';

export const PauseIcon = () => line('M14.07 11V21M18.07 11V21');
