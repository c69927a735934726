/*
 * Both hands are one path bending at the centre (16, 16).
 */
import { line, ring } from '../draw';

export const ClockIcon = () => ring(16, 16, 13) + line('M16 9V16L20.5 20.5');
