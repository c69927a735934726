/*
 * Solid handset with the stroked queueReturn sign from the shared set.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallQueReturnFilledIcon = () => solid(handset) + line(callSigns.queueReturn);
