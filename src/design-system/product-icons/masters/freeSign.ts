import { block, faceOn, type Marks } from '../draw/block';
import { band, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { lemniscate } from './infinity';
import { planLock } from './planLock';

const { deep, violet, white } = palette;

/** The light behind a sign that rushes on; it is gone before it meets the canvas's edge. */
const wake = faceOn(0, 0)(polygon([0, -2, 0, -106, 50, -132, 150, -92, 208, -52, 176, -27]), {
  from: [190, 62],
  to: [6, 30],
  stops: [
    [0, '#83deff', 1],
    [1, '#83deff', 0],
  ],
});

/** The sign of a plan without a data limit, by itself or as its protected and its larger edition. */
export const freeSign = (edition?: 'protected' | 'plus'): Marks => {
  const plus = block(38, 88);
  return [
    edition ? wake : [],
    lemniscate(block(128, 122), 40),
    edition ? planLock() : [],
    edition === 'plus'
      ? [
          plus.frontSolid(rect(0, 0, 44, 44, 7), [deep, violet], 12),
          plus.front([...band([11, 22, 33, 22], 7.5), ...band([22, 11, 22, 33], 7.5)], white),
        ]
      : [],
  ];
};
