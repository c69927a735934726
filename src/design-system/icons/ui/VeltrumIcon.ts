/*
 * Draws a thick curve, symmetric about x 16, with a disc in its opening.
 */
import { disc, line } from '../draw';

export const VeltrumIcon = () =>
  line('M4.7 8C7.2 16.5 11.6 25.2 16 25.2C20.4 25.2 24.8 16.5 27.3 8', 5.4) + disc(16, 10, 4.1);
