/*
 * Adult and smaller child; the adult's shoulder stops before the child's head.
 */
import { line, ring } from '../draw';

export const FamilyIcon = () =>
  ring(13, 8, 5) +
  line('M18 13.9A8 8 0 0 0 5 20V28') +
  ring(23, 19, 4) +
  line('M18 28V27A5 5 0 0 1 28 27V28');
