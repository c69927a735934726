/*
 * Strokes two half-links, mirrored about x=16, and a joining bar.
 */
import { line } from '../draw';

export const Link2Icon = () =>
  line('M12 11H9.5A5.5 5.5 0 0 0 9.5 22H12M20 11H22.5A5.5 5.5 0 0 1 22.5 22H20M11 16.5H21');
