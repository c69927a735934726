/*
 * Draws three sheets, listed from the rearmost to the front one, which carries a switch.
 */
import { block } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { sheet } from '../masters/sheet';

const { blue, deep, white } = palette;

export const FallbackPhonePlanAddOnIcon = () => {
  // The switch is 40 high with a rounding of 20, so its ends are half circles; the knob is centred
  // on the right one, at 82.
  const at = block(103, 222);
  return [
    [80, 40, 0].map((back) => sheet(at, 132, 92, { edge: blue, round: 12, depth: 11, back })),
    at.front(rect(30, 26, 72, 40, 20), deep),
    at.front(disc(82, 46, 14), white),
  ];
};
