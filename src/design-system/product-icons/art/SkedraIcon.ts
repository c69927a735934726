import { block, type Marks } from '../draw/block';
import { band, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pink, rose } = palette;

export const SkedraIcon = () => {
  const at = block(76, 222);
  const [width, depth] = [50, 56];
  const steps = [36, 70, 104].map((height, i): Marks => {
    const step = block(...at.at(i * (width + 5), 0, 0));
    return [
      step.side(rect(-depth, 0, depth, height, [5]), deep),
      step.front(rect(0, 0, width, height, [0, 5]), blue),
      step.top(rect(0, 0, width, depth), cyan, height),
    ];
  });
  const hop = (from: number, low: number) =>
    band([from, low, from, low + 62, from + 53, low + 62, from + 53, low + 36], 8.5, 22);
  return [
    steps.reverse(),
    at.front([...hop(25, 36), ...hop(78, 70)], pink, depth / 2),
    at.frontSolid(disc(132, 108, 14), [rose, pink], 8, depth / 2),
  ];
};
