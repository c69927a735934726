/*
 * Stroked flask with filled liquid; both bubbles sit above the liquid's surface at y = 21.3.
 */
import { disc, grow, line } from '../draw';

export const ExperimentIcon = () =>
  line('M11 4H21M13 4V12.2L6.3 24.8A2.2 2.2 0 0 0 8.2 28H23.8A2.2 2.2 0 0 0 25.7 24.8L19 12.2V4') +
  grow('M11.7 21.3H20.3L22.9 25.7H9.1Z', 0.5) +
  disc(17.5, 18.5, 1.5) +
  disc(15, 16, 1);
