/*
 * Shrinks EfakturaIcon to 0.7, nudges it right and paints it white on a box.
 */
import { box, move, scale } from '../draw';
import { EfakturaIcon } from './EfakturaIcon';

export const EfakturaFilledIcon = () =>
  [box(3, 3, 29, 29, 2), [move(scale(EfakturaIcon(), 0.7, 15.5, 16), 0.5, 0), 'white']] as const;
