/*
 * A half ellipse that peaks at y 16 makes the shoulders.
 */
import { line, ring } from '../draw';

export const AccountIcon = () => ring(16, 16, 13) + ring(16, 12, 5) + line('M9 22A7 6 0 0 1 23 22');
