import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { plusTag, policy } from '../masters/insured';
import { phone } from '../masters/phone';

const { cyan, violet } = palette;

export const SamletPlussforsikringIcon = () => [
  phone(block(38, 176), { width: 100, height: 118, screen: cyan, slot: null }),
  phone(block(68, 212), { width: 74, height: 112, screen: cyan, slot: violet }),
  policy([]),
  plusTag(80, 186),
];
