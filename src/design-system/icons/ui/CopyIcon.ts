/*
 * The rear sheet stops at 8.3, leaving a gap before the front sheet at 11.
 */
import { frame, line } from '../draw';

export const CopyIcon = () => frame(11, 11, 29, 29) + line('M8.3 20H4V4H20V8.3');
