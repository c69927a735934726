/*
 * The left branch continues the stem; the right one starts apart, at 19.4,12.6.
 */
import { line } from '../draw';

export const SplitIcon = () => line('M16 28V16L5 5M5 12V5H12M19.4 12.6L27 5M20 5H27V12');
