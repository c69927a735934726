/*
 * Quarters a square frame with two lines crossing at its centre, 16, 16.
 */
import { frame, line } from '../draw';

export const ViewCardIcon = () => frame(5, 5, 27, 27) + line('M16 6V26M6 16H26');
