import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { simCard } from '../masters/simCard';
import { wifi } from '../masters/wifi';

const { deep } = palette;

export const MobiltBredbandIcon = () => {
  const at = block(84, 230);
  return [simCard(at, { width: 86 }), at.front(wifi(43, 84, 102, false), deep)];
};
