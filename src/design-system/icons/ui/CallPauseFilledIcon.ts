/*
 * Fills the handset but strokes the paused sign, keeping it thin.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallPauseFilledIcon = () => solid(handset) + line(callSigns.paused);
