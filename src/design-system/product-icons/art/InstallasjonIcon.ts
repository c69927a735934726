import { block } from '../draw/block';
import { arc, band, disc, hole } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, deep, gold, yellow } = palette;

export const InstallasjonIcon = () => {
  const [at, ground] = [block(134, 108), block(46, 206)];
  const teeth = Array.from({ length: 8 }, (_, i) => {
    const turn = ((i * 45 + 10) * Math.PI) / 180;
    const [x, y] = [Math.cos(turn), Math.sin(turn)];
    return band([x * 50, y * 50, x * 76, y * 76], 28, 0, 'flat');
  });
  const cog = [...teeth.flat(), ...disc(0, 0, 62), ...hole(disc(0, 0, 26))];
  const spanner = [
    ...arc(0, 0, 17, 14, 225, 495),
    ...band([16, 0, 144, 0], 17),
    ...arc(160, 0, 17, 14, 45, 315),
  ];
  return [at.frontSolid(cog, [cyan, deep], 22), ground.topSolid(spanner, [yellow, gold], 11, 11)];
};
