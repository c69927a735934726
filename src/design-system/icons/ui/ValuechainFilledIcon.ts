/*
 * Cuts a cog-shaped opening out of a chained box, then adds a smaller, pierced cog inside it.
 */
import { box, cut, disc } from '../draw';
import { chainDiscs, cogTeeth } from '../laterShapes';

/**
 * Teeth come as a list: spread when each is a separate cut, joined when they are added as one
 * path.
 */
export const ValuechainFilledIcon = () =>
  cut(chainDiscs() + box(6, 6, 26, 26), disc(16, 16, 5.4), ...cogTeeth(6.6, 4.4)) +
  cut(disc(16, 16, 3.9) + cogTeeth(5.2, 2.1).join(''), disc(16, 16, 1.5));
