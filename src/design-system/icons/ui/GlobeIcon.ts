/*
 * Ring, meridian ellipse and two parallels whose ends lie 12 units from the centre.
 */
import { line, ring } from '../draw';

export const GlobeIcon = () =>
  ring(16, 16, 13) +
  line('M16 4A5 12 0 0 1 16 28A5 12 0 0 1 16 4Z') +
  line('M4.7 12H27.3M4.7 20H27.3', 2, 'flat');
