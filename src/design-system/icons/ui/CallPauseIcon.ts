/*
 * Strokes handset and paused sign separately, then concatenates the results.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallPauseIcon = () => line(handset) + line(callSigns.paused);
