/*
 * Both sparkles are cutters, so they show as holes in the square.
 */
import { box, cut } from '../draw';
import { sparkle } from '../laterShapes';

export const AISymbolFilledIcon = () =>
  cut(box(3, 3, 29, 29, 2), sparkle(16, 16, 7.75), sparkle(22, 10, 2.2));
