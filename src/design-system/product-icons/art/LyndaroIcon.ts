import { type Block, type Marks, shifted } from '../draw/block';
import { palette } from '../draw/palette';
import { card, cardPlaces } from '../masters/cards';
import { playButton } from '../masters/playButton';

const { blue, cyan, deep, mist, navy, sky, violet } = palette;

export const LyndaroIcon = () => {
  const [back, left, front] = cardPlaces();
  const film = (at: Block, tones: readonly [string, string], button: string, sign: string): Marks => [
    card(at, tones),
    playButton(at, 38, 54, 24, button, sign),
  ];
  return shifted(
    [
      film(back, [navy, violet], blue, mist),
      film(left, [deep, navy], sky, navy),
      film(front, [cyan, blue], navy, mist),
    ],
    0,
    14,
    1.08,
  );
};
