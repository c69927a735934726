import { block, type Marks } from '../draw/block';
import { caption } from '../draw/lettering';
import { arc, disc, type Outline } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, white } = palette;

/** A drop round a middle, with its point below. */
const drop = (radius: number, point: number): Outline => [
  {
    from: [0, -point],
    steps: [
      [
        [radius * 0.3, -point * 0.72],
        [radius, -radius * 0.75],
        [radius, 0],
      ],
      ...arc(0, 0, radius / 2, radius, 0, 180).flatMap(({ steps }) => steps.slice(0, 2)),
      [
        [-radius, -radius * 0.75],
        [-radius * 0.3, -point * 0.72],
        [0, -point],
      ],
    ],
  },
];

export const pinPlace = () => block(122, 116);

/** A map pin between two pairs of signal arcs; its white head bears letters or is left free. */
export function pin(
  letters = '',
  [face, edge, outer] = [blue, deep, cyan] as readonly [string, string, string],
): Marks {
  const at = pinPlace();
  const waves = [70, 94].flatMap((reach) =>
    [arc(0, 0, reach, 12, -36, 36), arc(0, 0, reach, 12, 144, 216)].flat(),
  );
  return [
    at.frontSolid(waves, [outer, edge], 9, 4),
    at.frontSolid(drop(52, 106), [face, edge], 18),
    at.front(disc(0, 0, 40), white),
    at.front(caption(letters, '', 0, -13, letters.length > 2 ? 24 : 28), edge),
  ];
}
