/*
 * Draws a rounded tile carrying a white arc, with four dots placed around the arc's own centre.
 */
import { centred } from '../draw/block';
import { arc, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, white } = palette;

export const ArkleoIcon = () => {
  const at = centred(148, 148, 26);
  // Puts a dot on the circle of radius 40 around 74, 74, the middle of the 148-unit tile: 30
  // degrees gives about 108.6, 94.
  const place = (degrees: number, radius: number) => {
    const turn = (degrees * Math.PI) / 180;
    return disc(74 + 40 * Math.cos(turn), 74 + 40 * Math.sin(turn), radius);
  };
  return [
    at.frontSolid(rect(0, 0, 148, 148, 32), [blue, deep], 26),
    at.front(arc(74, 74, 40, 21, -195, 105), white),
    at.front([...place(30, 6), ...place(-45, 6), ...place(-120, 6)], blue),
    at.front(place(135, 10), deep),
  ];
};
