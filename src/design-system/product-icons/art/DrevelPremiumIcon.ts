/*
 * Adds a star badge to the unlimited cube. Both stars are drawn around 0, 0 of the badge's block,
 * so the small one stays centred on the large.
 */
import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { star } from '../masters/star';
import { unlimitedCube } from '../masters/unlimitedCube';

const { gold, orange, yellow } = palette;

export const DrevelPremiumIcon = () => {
  const badge = block(176, 54);
  return [
    unlimitedCube(block(112, 230)),
    badge.frontSolid(star(0, 0, 42, 35, 12), [yellow, gold], 9),
    badge.front(star(0, 0, 24, 10.5), orange),
  ];
};
