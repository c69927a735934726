import { arc, disc, type Outline } from '../draw/outlines';

/** The Wi-Fi sign over the middle of its dot; `arcs` alone leave the dot out. */
export const wifi = (x: number, y: number, radius: number, dot = true): Outline => [
  ...(dot ? disc(x, y, radius * 0.14) : []),
  ...[0.4, 0.68, 0.96].flatMap((share) => arc(x, y, radius * share, radius * 0.15, 45, 135)),
];
