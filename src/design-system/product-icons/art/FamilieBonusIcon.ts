/*
 * Adds a round badge with a plus to the family frame. The two bars cross at the badge's centre and
 * reach 13 of its 27-unit radius.
 */
import { block } from '../draw/block';
import { band, disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { familyFrame } from '../masters/familyFrame';

const { pink, rose, white } = palette;

export const FamilieBonusIcon = () => {
  const bonus = block(180, 202);
  return [
    familyFrame(),
    bonus.frontSolid(disc(0, 0, 27), [rose, pink], 10),
    bonus.front([...band([-13, 0, 13, 0], 8), ...band([0, -13, 0, 13], 8)], white),
  ];
};
