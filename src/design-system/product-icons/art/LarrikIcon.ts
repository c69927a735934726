import { block } from '../draw/block';
import { lettering } from '../draw/lettering';
import { arc, disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { speechBubble } from '../masters/speechBubble';

const { blue, cyan, deep, pale, white } = palette;

export const LarrikIcon = () => {
  const [asking, answering] = [block(34, 160), block(106, 219)];
  return [
    speechBubble(asking, 118, 92, blue, deep),
    asking.front(lettering('?', 43, 18, 58, 2.3), white),
    speechBubble(answering, 118, 88, pale, cyan),
    answering.front([...disc(42, 56, 7), ...disc(76, 56, 7), ...arc(59, 46, 22, 7, 205, 335)], blue),
  ];
};
