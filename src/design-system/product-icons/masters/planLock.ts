import { block, type Marks } from '../draw/block';
import { padlock } from './padlock';

export const planLock = (right = 0, down = 0): Marks =>
  padlock(block(158 + right, 226 + down), { width: 48, mark: 'keyhole' });
