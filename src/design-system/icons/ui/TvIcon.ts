/*
 * Draws a screen with a ten-unit foot line, both centred on x 16.
 */
import { frame, line } from '../draw';

export const TvIcon = () => frame(3, 6, 29, 24) + line('M11 26H21');
