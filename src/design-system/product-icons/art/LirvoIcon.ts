import { block } from '../draw/block';
import { lettering } from '../draw/lettering';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { badgePlace, badgeShield } from '../masters/guarded';
import { speechBubble } from '../masters/speechBubble';

const { blue, white } = palette;

export const LirvoIcon = () => {
  const at = block(33, 187);
  return [
    speechBubble(at, 174, 92, '#e6faff', blue),
    at.front(textLines(22, 76, 128, 17, [1, 1, 0.7, 0.45], 8), blue),
    badgeShield(),
    badgePlace().front(lettering('!', -6, 26, 46, 2.6), white),
  ];
};
