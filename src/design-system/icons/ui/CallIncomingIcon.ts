/*
 * Stroked handset plus the same incoming sign the filled variant uses.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallIncomingIcon = () => line(handset) + line(callSigns.incoming);
