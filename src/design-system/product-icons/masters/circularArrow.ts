import { arc, type Outline, polygon } from '../draw/outlines';

/** An arrow that runs clockwise round a middle to its upper right. */
export const circularArrow = (x: number, y: number, radius: number, width: number): Outline => {
  const [turn, head] = [(48 * Math.PI) / 180, width * 1.15];
  const place = (reach: number, along: number) => [
    x + reach * Math.cos(turn) + along * Math.sin(turn),
    y + reach * Math.sin(turn) - along * Math.cos(turn),
  ];
  return [
    ...arc(x, y, radius, width, 54, 338),
    ...polygon([place(radius - head, 0), place(radius + head, 0), place(radius, head * 1.5)].flat(), 1.5),
  ];
};
