/*
 * Fills only the handset; the missed sign stays a stroke.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallMissedFilledIcon = () => solid(handset) + line(callSigns.missed);
