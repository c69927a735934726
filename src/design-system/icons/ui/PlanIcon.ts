/*
 * Draws a calendar: frame, header line, two binding strokes and a tick.
 */
import { frame, line } from '../draw';

export const PlanIcon = () => frame(6, 5, 26, 29) + line('M7 11H25M12 4V8M20 4V8M11 18.8L14.75 24L21 16');
