/*
 * Draws two equal cards with paper-coloured chips, the second offset by 61 across and 53 in
 * height.
 */
import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { simCard } from '../masters/simCard';

const { paper } = palette;

export const EkstraSIMIcon = () => [
  simCard(block(43, 176), { width: 112, chip: paper }),
  simCard(block(104, 229), { width: 112, chip: paper }),
];
