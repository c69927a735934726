import type { Block, Marks } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { wifi } from './wifi';

const { blue, cyan, deep, white } = palette;

/** A low box with four lights on its long face and a standing Wi-Fi sign. */
export const modem = (at: Block, width = 140): Marks => {
  const [depth, height] = [width * 0.52, width * 0.24];
  const round = width * 0.05;
  return [
    at.side(rect(-depth, 0, depth, height, [round]), deep),
    at.front(rect(0, 0, width, height, [0, round]), blue),
    at.top(rect(0, 0, width, depth, [0, 0, round, 0]), cyan, height),
    at.top(
      rect(width * 0.03, width * 0.03, width * 0.94, depth - width * 0.06, [0, 0, round, 0]),
      blue,
      height,
    ),
    at.front(
      [0.14, 0.27, 0.4, 0.53].flatMap((x) => disc(width * x, height * 0.46, width * 0.032)),
      white,
    ),
    at.frontSolid(
      wifi(width * 0.5, height + width * 0.08, width * 0.54),
      [cyan, deep],
      width * 0.07,
      depth * 0.5,
    ),
  ];
};
