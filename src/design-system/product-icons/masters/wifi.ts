import { arc, disc, type Outline } from '../draw/outlines';

/** The Wi-Fi sign without its dot, whose middle would be the given place. */
export const wifiArcs = (x: number, y: number, radius: number): Outline =>
  [0.4, 0.68, 0.96].flatMap((share) => arc(x, y, radius * share, radius * 0.15, 45, 135));

export const wifi = (x: number, y: number, radius: number): Outline => [
  ...disc(x, y, radius * 0.14),
  ...wifiArcs(x, y, radius),
];
