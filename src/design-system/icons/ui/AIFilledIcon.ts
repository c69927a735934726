/*
 * Shrinks the letters to 0.7 and cuts them out of a filled square.
 */
import { box, cut, scale } from '../draw';
import { aiLetters } from '../laterShapes';

export function AIFilledIcon() {
  const letters = scale(aiLetters(), 0.7, 14.5, 15.67);
  return cut(box(3, 3, 29, 29, 2), letters);
}
