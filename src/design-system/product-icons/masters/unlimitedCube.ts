import type { Block, Marks } from '../draw/block';
import { palette } from '../draw/palette';
import { cube } from './cube';
import { infinity } from './infinity';

const { white } = palette;

export const unlimitedCube = (at: Block): Marks => [cube(at, 106), at.front(infinity(53, 53, 18, 11), white)];
