/*
 * Both handset and missed sign are stroked, then joined as one string.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallMissedIcon = () => line(handset) + line(callSigns.missed);
