import { block } from '../draw/block';
import { glenvoBadge } from '../masters/glenvo';
import { house } from '../masters/house';

export const GlenvoBredbandIcon = () => [
  house(block(112, 206), { width: 94, depth: 94, height: 58 }),
  glenvoBadge(),
];
