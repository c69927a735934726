/*
 * Strokes one unbroken path winding inwards through three half-turns.
 */
import { line } from '../draw';

export const PaperclipIcon = () =>
  line(
    'M22.5 8.3V21.9A6.25 6.25 0 0 1 10 21.9V8.2A4.15 4.15 0 0 1 18.3 8.2V21.9A2.1 2.1 0 0 1 14.1 21.9V9.2',
  );
