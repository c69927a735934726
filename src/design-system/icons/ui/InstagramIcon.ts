/*
 * Rounded camera frame with a centred lens and a small upper-right dot.
 */
import { disc, frame, ring } from '../draw';

export const InstagramIcon = () => frame(5, 5, 27, 27, 6) + ring(16, 16, 5.65) + disc(21.9, 10.1, 1.32);
