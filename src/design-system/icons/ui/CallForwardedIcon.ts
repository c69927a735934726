/*
 * Handset and arrow are both lines, placed as in the filled version.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallForwardedIcon = () => line(handset) + line(callSigns.forwarded);
