import { centred } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { bust } from '../masters/person';
import { phone } from '../masters/phone';

const { blue, rose, white } = palette;

export const KaltorIcon = () => {
  const at = centred(104, 156, 12);
  return [
    phone(at),
    at.front(rect(24, 70, 56, 56, 7), rose),
    at.front(bust(34, 76, 36), white),
    at.front(textLines(24, 58, 56, 14, [1, 1, 0.6], 7), blue),
  ];
};
