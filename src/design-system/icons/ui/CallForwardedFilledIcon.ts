/*
 * Just the handset is filled; the arrow beside it remains a line.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallForwardedFilledIcon = () => solid(handset) + line(callSigns.forwarded);
