import { block, type Marks } from '../draw/block';
import { family } from './family';
import { house } from './house';

/** A house with a family of three before it. */
export const household = (): Marks => [
  house(block(120, 158), { width: 76, depth: 76, height: 50 }),
  family(30, 222, 47),
];
