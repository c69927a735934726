import { block, type Marks } from '../draw/block';
import { palette } from '../draw/palette';
import { simCard } from './simCard';

type Look = Parameters<typeof simCard>[1];

const { deep, navy } = palette;

/** Two SIM cards, one behind the other; `scale` keeps the pair in the canvas's middle. */
export const twinCards = (
  scale: number,
  front: Look = {},
  back: Look = { face: deep, edge: navy },
): Marks => {
  const at = (x: number, y: number) => block(120 + x * scale, 120 + y * scale);
  return [
    simCard(at(-76, 56), { ...back, width: 109 * scale }),
    simCard(at(-9, 110), { ...front, width: 109 * scale }),
  ];
};
