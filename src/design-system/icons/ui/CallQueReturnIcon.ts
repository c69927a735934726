/*
 * Outlined counterpart, drawing the same queueReturn sign beside a stroked handset.
 */
import { line } from '../draw';
import { callSigns, handset } from '../shapes';

export const CallQueReturnIcon = () => line(handset) + line(callSigns.queueReturn);
