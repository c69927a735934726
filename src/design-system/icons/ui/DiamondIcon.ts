/*
 * Outline, girdle at y = 12, and facets converging on the lower point (16, 27).
 */
import { line } from '../draw';

export const DiamondIcon = () =>
  line('M10 5H22L28 12L16 27L4 12ZM4 12H28M11 12L16 5L21 12M11 12L16 27L21 12');
