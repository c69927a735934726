import { centred } from '../draw/block';
import { lettering } from '../draw/lettering';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { phone } from '../masters/phone';

const { deep, white } = palette;

export const QueltaIcon = () => {
  const at = centred(104, 156, 12);
  return [
    phone(at),
    at.front(disc(52, 94, 29), deep),
    at.front(lettering('!', 47.5, 76, 36, 2.5), white),
    at.front(textLines(22, 56, 60, 14, [1, 1, 0.6], 7), deep),
  ];
};
