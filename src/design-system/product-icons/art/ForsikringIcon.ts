import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { certificate } from '../masters/certificate';
import { phone } from '../masters/phone';

const { cyan } = palette;

export const ForsikringIcon = () => [
  phone(block(43, 197), { width: 148, height: 112, screen: cyan, slot: null }),
  certificate(block(129, 233), { width: 92, height: 106, lines: [1, 1, 0.7] }),
];
