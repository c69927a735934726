/*
 * Strokes four corner angles whose elbows sit towards the centre, at 11 and 21.
 */
import { line } from '../draw';

export const MinimiseIcon = () => line('M11 4V11H4M21 4V11H28M21 28V21H28M11 28V21H4');
