/*
 * Outlined handset and outgoing sign, both taken from shared path data.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallOutgoingIcon = () => line(handset) + line(callSigns.outgoing);
