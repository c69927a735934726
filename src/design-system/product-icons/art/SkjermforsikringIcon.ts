import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { insuredPhone, insuredPlace } from '../masters/insured';

const { violet } = palette;

const crack = [
  ...band([8, 104, 28, 92, 38, 99, 56, 74, 70, 79, 90, 52], 4),
  ...band([38, 99, 44, 112, 60, 122], 3.5),
  ...band([56, 74, 44, 62, 42, 46], 3.5),
  ...band([70, 79, 78, 92, 89, 96], 3.5),
];

export const SkjermforsikringIcon = () =>
  insuredPhone([1, 1, 1, 1, 0.5], insuredPlace().front(crack, violet));
