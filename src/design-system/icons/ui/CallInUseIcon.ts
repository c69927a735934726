/*
 * Handset and waves are both lines; the waves match the filled version.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallInUseIcon = () => line(handset) + line(callSigns.inUse);
