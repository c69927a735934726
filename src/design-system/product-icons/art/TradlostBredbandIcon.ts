import { block } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { house } from '../masters/house';
import { wifiArcs } from '../masters/wifi';

const { deep, pale, white } = palette;

export const TradlostBredbandIcon = () => {
  const at = block(122, 230);
  return [
    house(at, { width: 84, depth: 84, height: 50, chimney: false }),
    at.front(rect(26, 16, 32, 32, 3), pale),
    at.front(rect(30, 16, 28, 28, 2), white),
    block(114, 108).front(wifiArcs(0, 0, 86), deep),
  ];
};
