/*
 * Removes the upper left and lower right quarters from the filled shield.
 */
import { box, cut, line, solid } from '../draw';
import { shield } from '../shapes';

export const SecurityIcon = () =>
  line(shield) + cut(solid(shield), box(0, 0, 16, 15.9), box(16, 15.9, 32, 32));
