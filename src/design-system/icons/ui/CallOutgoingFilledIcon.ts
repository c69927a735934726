/*
 * Solid handset joined with the stroked outgoing sign from callSigns.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallOutgoingFilledIcon = () => solid(handset) + line(callSigns.outgoing);
