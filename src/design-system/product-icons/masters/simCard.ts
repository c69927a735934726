import { type Block, centred, type Marks } from '../draw/block';
import { lettering } from '../draw/lettering';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, pale } = palette;

/** The chip's contact pads: two rows of three, between which the card shows. */
export const chip = (x: number, y: number, width: number, height: number) => {
  const [pad, row, gap] = [width / 3, height / 2, width * 0.07];
  return [0, 1, 2].flatMap((column) =>
    [0, 1].flatMap((line) =>
      rect(
        x + column * pad,
        y + line * row,
        pad - (column < 2 ? gap : 0),
        row - (line ? 0 : gap),
        [column + line === 0, column === 2 && !line, column === 2 && !!line, !column && !!line].map(
          (outer) => (outer ? width * 0.14 : 0),
        ),
      ),
    ),
  );
};

type Look = { face?: string; edge?: string; chip?: string; letters?: string; width?: number };

export const simPlace = () => centred(144, 156, 13, 120, 113);

/** A SIM card, a little higher than wide, with its upper right corner cut off. */
export function simCard(at: Block, look: Look = {}): Marks {
  const { face = blue, edge = deep, chip: pads = pale, letters, width = 144 } = look;
  const height = width * 1.08;
  const cut = width * 0.28;
  const lettersHeight = width * (!letters || letters.length < 4 ? 0.3 : letters.length < 6 ? 0.2 : 0.165);
  const card = polygon([0, 0, width, 0, width, height - cut, width - cut, height, 0, height], width * 0.08);
  return [
    at.frontSolid(card, [face, edge], width * 0.09),
    at.front(chip(width * 0.15, width * 0.14, width * 0.5, width * 0.38), pads),
    letters ? at.front(lettering(letters, width * 0.14, width * 0.64, lettersHeight), pads) : [],
  ];
}
