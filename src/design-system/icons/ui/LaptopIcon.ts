/*
 * The base line is one unit wider than the screen on each side.
 */
import { frame, line } from '../draw';

export const LaptopIcon = () => frame(4, 7, 28, 23) + line('M3 25H29');
