/*
 * Joins a body to an open lens outline starting just inside the body's right edge.
 */
import { frame, line } from '../draw';

export const VideocameraOnIcon = () => frame(3, 8, 23, 24) + line('M22 13.6L28 11V21L22 18.4');
