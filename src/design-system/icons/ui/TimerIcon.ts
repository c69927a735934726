/*
 * Runs the hand from y=12 to the dial's centre at 16,18.
 */
import { line, ring } from '../draw';

export const TimerIcon = () => ring(16, 18, 11) + line('M13 5H19M22 10L24 8M16 12V18');
