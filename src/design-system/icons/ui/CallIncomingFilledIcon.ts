/*
 * Solid handset with the incoming sign stroked beside it in one string.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallIncomingFilledIcon = () => solid(handset) + line(callSigns.incoming);
