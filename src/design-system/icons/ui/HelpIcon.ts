/*
 * Lifebuoy: four diagonal straps bridge the gap between two concentric rings.
 */
import { line, ring } from '../draw';

export const HelpIcon = () =>
  ring(16, 16, 13) +
  ring(16, 16, 6.5) +
  line('M20 20L24.2 24.2M12 20L7.8 24.2M12 12L7.8 7.8M20 12L24.2 7.8', 2, 'flat');
