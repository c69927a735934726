import { type Block, block, type Marks } from '../draw/block';
import { band, disc, type Outline, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { card, cardPlaces } from '../masters/cards';

const { blue, cyan, deep, mist, navy, rose, sky } = palette;

const channels = (
  at: Block,
  tones: [string, string],
  sign: Outline,
  signFill: string,
  button: string,
): Marks => [
  card(at, tones),
  at.front(sign, signFill),
  at.front(
    [0, 1, 2].flatMap((line) => rect(14, 54 - line * 10, line < 2 ? 48 : 32, 4.5)),
    mist,
  ),
  at.front(rect(14, 11, 48, 14, 5), button),
];

/** A hand with its index finger raised, drawn smaller all round by the inset. */
const pointing = (inset: number) => [
  ...band([9, 12, 9, 62 - inset], 15 - 2 * inset),
  ...rect(1.5 + inset, inset, 50 - 2 * inset, 34 - 2 * inset, [12, 12, 12, 4]),
  ...band([8, 8, -6 + inset, 26 - inset], 13 - 2 * inset),
];

export const SorveloIcon = () => {
  const [back, left, front] = cardPlaces();
  const hand = block(133, 232);
  return [
    channels(back, [blue, deep], disc(38, 82, 14), rose, deep),
    channels(left, [deep, navy], polygon([23, 70, 53, 70, 38, 96], 3), blue, blue),
    channels(front, [cyan, blue], rect(25, 69, 26, 26, 3), deep, deep),
    hand.frontSolid(pointing(0), [sky, blue], 7),
    hand.front(pointing(1.6), mist),
  ];
};
