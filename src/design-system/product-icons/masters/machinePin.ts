import { block, type Marks, shifted } from '../draw/block';
import { caption } from '../draw/lettering';
import type { Outline } from '../draw/outlines';
import { palette } from '../draw/palette';
import { pin, pinPlace } from './pin';

const { cyan, deep } = palette;

/** The pin of a network for connected devices: a pattern in its head and the name below. */
export const machinePin = (pattern: Outline, name: string): Marks => [
  shifted([pin(), pinPlace().front(pattern, cyan)], 4, -24, 0.77),
  block(122, 204).front(caption(name, '', 0, -2, 29), deep),
];
