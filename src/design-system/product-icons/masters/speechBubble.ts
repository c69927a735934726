import type { Block, Marks } from '../draw/block';
import { polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

/** Its tail hangs from the lower left. */
export function speechBubble(at: Block, width: number, height: number, face: string, edge: string): Marks {
  const bubble = (inset: number) => {
    const [right, top, round] = [width - inset, height - inset, height * 0.16 - inset];
    return polygon(
      [
        inset,
        inset,
        width * 0.17 + inset,
        inset,
        width * 0.17 + inset,
        inset * 3 - height * 0.26,
        width * 0.38 - inset,
        inset,
        right,
        inset,
        right,
        top,
        inset,
        top,
      ],
      [round, 0, 3, 0, round, round, round],
    );
  };
  return [at.frontSolid(bubble(0), [palette.sky, edge], 12), at.front(bubble(2.5), face)];
}
