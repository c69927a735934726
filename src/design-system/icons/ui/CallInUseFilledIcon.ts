/*
 * The handset is filled, while the two sound waves remain lines.
 */
import { line, solid } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallInUseFilledIcon = () => solid(handset) + line(callSigns.inUse);
