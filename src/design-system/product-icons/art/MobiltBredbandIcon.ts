import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { simCard } from '../masters/simCard';
import { wifiArcs } from '../masters/wifi';

const { deep } = palette;

export const MobiltBredbandIcon = () => {
  const at = block(84, 230);
  return [simCard(at, { width: 86 }), at.front(wifiArcs(43, 84, 102), deep)];
};
