/*
 * Camera body, a lens centred on (16, 16) and a short upper-right dash.
 */
import { frame, line, ring } from '../draw';

export const CameraIcon = () => frame(3, 6, 29, 26) + ring(16, 16, 6) + line('M23 10H25');
