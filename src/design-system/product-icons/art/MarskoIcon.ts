import { block } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { padlock } from '../masters/padlock';
import { bust } from '../masters/person';
import { shield } from '../masters/shield';

const { blue, deep, white } = palette;

export const MarskoIcon = () => {
  const at = block(130, 230);
  return [
    shield(at, 160, blue, deep),
    at.front(rect(-50, 76, 46, 56, 5), deep),
    at.front(bust(-42, 82, 30), white),
    at.front(textLines(4, 130, 48, 14, [1, 1, 1, 0.7], 7), deep),
    padlock(block(150, 110), { width: 34, mark: 'keyhole' }),
  ];
};
