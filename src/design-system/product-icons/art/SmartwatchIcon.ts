import { block } from '../draw/block';
import { arc, band, disc, hole, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, mist, navy, pink } = palette;

export const SmartwatchIcon = () => {
  const at = block(146, 172);
  const [radius, width] = [76, 66];
  const [outer, inner] = [disc(-radius, 0, radius), disc(-radius, 0, radius - 9)];
  const face = block(...at.at(-9, 0, 0));
  return [
    at.sideSolid([...outer, ...hole(inner)], [blue, navy], width),
    at.sideSolid(outer, [blue, blue], width).slice(0, 1),
    face.frontSolid([...rect(-5, 8, 8, 16, 3), ...rect(-4, -22, 6, 20, 3)], [deep, deep], 4, 0),
    face.frontSolid(rect(-1, -44, 88, 88, 19), [blue, deep], 14, -10),
    face.front(rect(7, -36, 72, 72, 13), mist, -10),
    face.front(arc(32, 0, 17, 9.5, 90, 380), pink, -10),
    face.front(
      [-12, 0, 12].flatMap((y) => band([60, y, 69, y], 5.5)),
      deep,
      -10,
    ),
  ];
};
