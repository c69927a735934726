import { block } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { bow } from '../masters/bow';

const { blue, cyan, deep, pink, rose } = palette;

export const FreebieIcon = () => {
  const at = block(120, 222);
  const [size, height, lid, ribbon] = [104, 68, 25, 21];
  const [middle, low] = [size / 2 - ribbon / 2, height - 2];
  return [
    at.side(rect(-size, 0, size, height, [7]), deep),
    at.front(rect(0, 0, size, height, [0, 7]), blue),
    at.side(rect(-middle - ribbon, 0, ribbon, height), pink),
    at.front(rect(middle, 0, ribbon, height), rose),
    at.side(rect(-size - 5, low, size + 10, lid, 2), deep, -5),
    at.front(rect(-5, low, size + 10, lid, 2), blue, -5),
    at.top(rect(-5, -5, size + 10, size + 10, 2), cyan, low + lid),
    at.side(rect(-middle - ribbon, low, ribbon, lid), pink, -5),
    at.front(rect(middle, low, ribbon, lid), rose, -5),
    at.top([...rect(middle, -5, ribbon, size + 10), ...rect(-5, middle, size + 10, ribbon)], rose, low + lid),
    bow(block(...at.at(size / 2, size / 2, low + lid)), 0, 3, 46),
  ];
};
