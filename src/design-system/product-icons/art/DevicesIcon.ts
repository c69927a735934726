/*
 * Draws a laptop, two phone shapes and a watch, each with its own placement.
 */
import { block } from '../draw/block';
import { arc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { blue, cyan, deep, mist, navy, rose } = palette;

export const DevicesIcon = () => {
  // The screen stands on the front plane and the keyboard lies on the top plane from -62 to 0, so
  // the two meet along the hinge.
  const laptop = block(54, 166);
  // The strap starts at 8 and is 24 wide, which centres it on the 40-unit body; it extends 12 past
  // each end.
  const watch = block(156, 230);
  return [
    laptop.frontSolid(rect(0, 4, 138, 88, 8), [blue, deep], 7, 0),
    laptop.front(rect(7, 11, 124, 74, 4), mist),
    laptop.topSolid(rect(0, -62, 138, 62, 7), [cyan, deep], 7, 4),
    laptop.top(rect(12, -30, 114, 24, 3), blue, 4),
    phone(block(22, 210), { width: 46, height: 74, screen: mist }),
    phone(block(114, 226), { width: 72, height: 88, screen: mist, slot: null }),
    watch.frontSolid(rect(8, -12, 24, 64, 6), [navy, navy], 5, 2),
    watch.frontSolid(rect(0, 0, 40, 40, 10), [blue, deep], 8),
    watch.front(rect(6, 6, 28, 28, 6), mist),
    watch.front(arc(20, 20, 8, 4, 90, 360), rose),
  ];
};
