/*
 * Envelope whose flap folds down to (16, 18.6) from both upper corners.
 */
import { frame, line } from '../draw';

export const EmailIcon = () => frame(3, 7, 29, 25) + line('M4 8L16 18.6L28 8');
