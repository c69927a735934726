/*
 * Draws a data box with three slider tracks and a raised knob on each.
 */
import { band, disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

const { pink, rose, white } = palette;

export const DatakontrollIcon = () => {
  const at = boxPlace();
  // Each pair is the track's height, then the knob's x: [60, 76] puts a knob at 76 on the track
  // running from 18 to 98.
  const sliders = [
    [60, 76],
    [39, 38],
    [18, 64],
  ] as const;
  return [
    dataBox(at, { size: 116 }),
    at.front(
      sliders.flatMap(([y]) => band([18, y, 98, y], 7)),
      white,
    ),
    sliders.map(([y, x]) => at.frontSolid(disc(x, y, 10), [rose, pink], 5, -4)),
  ];
};
