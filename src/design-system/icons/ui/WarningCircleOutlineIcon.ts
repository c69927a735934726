/*
 * Adds the exclamation mark to a ring as a shape instead of cutting it out.
 */
import { ring } from '../draw';
import { exclamation } from '../shapes';

export const WarningCircleOutlineIcon = () => ring(16, 16, 13) + exclamation(8.5, 18.5, 22, 1.4);
