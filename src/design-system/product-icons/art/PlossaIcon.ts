import { block } from '../draw/block';
import { disc, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { shield } from '../masters/shield';
import { speechBubble } from '../masters/speechBubble';

const { blue, cyan, deep, pale, white } = palette;

export const PlossaIcon = () => {
  const at = block(128, 226);
  return [
    shield(at, 164, blue, cyan, deep),
    at.front(rect(-52, 70, 96, 76, 6), pale),
    at.front(rect(-45, 77, 82, 62, 3), deep),
    at.front(disc(18, 122, 9), white),
    at.front(
      [...polygon([-45, 77, 14, 77, -20, 118], [3, 2, 5]), ...polygon([-14, 77, 37, 77, 14, 103], [2, 3, 5])],
      blue,
    ),
    speechBubble(block(...at.at(4, -6, 62)), 62, 38, pale, cyan),
  ];
};
