import { centred } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { foldedSheet } from '../masters/foldedSheet';

const { blue, cyan, pale, rose } = palette;

export const PirsatuYIcon = () => {
  const at = centred(128, 160, 7, 120, 116);
  return [
    foldedSheet(at, 128, 160, pale, cyan),
    at.front(textLines(18, 138, 64, 15, [0.7, 1, 0.85], 7), blue),
    at.front(rect(18, 84, 92, 7, 3), rose),
    at.front(
      [0, 1, 2].flatMap((column) =>
        [0, 1, 2].flatMap((line) => rect(18 + column * 32, 18 + line * 20, 28, 14, 3)),
      ),
      blue,
    ),
  ];
};
