import { block, type Marks } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, mist, navy, sky, violet, white } = palette;

export const FraktIcon = () => {
  const at = block(88, 226);
  const depth = 72;
  const wheel = (x: number): Marks => [
    at.frontSolid(disc(x, 6, 17), [navy, navy], 12, -2),
    at.front(disc(x, 6, 7), sky, -2),
  ];
  return [
    at.side(rect(-depth, 10, depth, 56, [7, 0, 0, 10]), deep),
    at.side(rect(-depth + 8, 40, depth - 16, 22, 5), mist),
    at.side([...disc(-depth + 12, 24, 6), ...disc(-12, 24, 6)], white),
    at.top(rect(0, 0, 52, depth), cyan, 66),
    at.front(rect(0, 10, 52, 56), blue),
    at.front(rect(9, 38, 32, 20, 4), mist),
    at.side(rect(-depth, 66, depth, 32, [0, 0, 0, 5]), navy, 46),
    at.front(rect(46, 10, 100, 88, [0, 7, 0, 0]), violet),
    at.top(rect(46, 0, 100, depth, [0, 0, 7, 0]), blue, 98),
    wheel(30),
    wheel(116),
  ];
};
