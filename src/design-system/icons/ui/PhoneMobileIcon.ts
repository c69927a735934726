/*
 * Frames a tall body, 18 by 26, with a short line near the top.
 */
import { frame, line } from '../draw';

export const PhoneMobileIcon = () => frame(7, 3, 25, 29) + line('M14 8H18');
