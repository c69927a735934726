/*
 * Divides a square frame into three rows and two columns, the left one narrower.
 */
import { frame, line } from '../draw';

export const ViewTableIcon = () => frame(5, 5, 27, 27) + line('M13 6V26M6 13H26M6 19H26');
