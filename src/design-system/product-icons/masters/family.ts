import type { Marks } from '../draw/block';
import { block } from '../draw/block';
import { person } from './person';

/** Two grown-ups with a child between and before them; the place is the lower left of the nearest. */
export const family = (x: number, y: number, width = 52): Marks => [
  person(block(x + width * 1.28, y - width * 0.3), width),
  person(block(x, y - width * 0.1), width),
  person(block(x + width * 0.84, y + width * 0.1), width * 0.62),
];
