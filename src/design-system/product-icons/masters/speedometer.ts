import { type Block, block, type Gradient, type Marks } from '../draw/block';
import { caption } from '../draw/lettering';
import { arc, disc, rect, sector } from '../draw/outlines';
import { palette } from '../draw/palette';
import { calendar } from './calendar';
import { gauge } from './gauge';
import { tile } from './tile';

const { blue, bronze, cyan, deep, gold, green, moss, pale, pink, rose, white } = palette;

const dialPlace = () => block(120, 137);
const radius = 60;

/** Light that is strongest at its right end and fades out to the left. */
const fading = (at: Block, right: number, left: number, y: number, colour: string): Gradient => ({
  from: at.at(right, 0, y),
  to: at.at(left, 0, y),
  stops: [
    [0, colour, 1],
    [1, colour, 0],
  ],
});

const streak = (at: Block, left: number, right: number, y: number, width: number, colour: string): Marks =>
  at.front(rect(left, y - width / 2, right - left, width), fading(at, right, left, y, colour));

/** The wake of a dial, from its rim to the left. */
export const glow = (at: Block, reach: number, size = radius): Marks => {
  const rim = arc(0, 0, size / 2, size, 138, 222)[0];
  const height = size * Math.sin((42 * Math.PI) / 180);
  return rim
    ? at.front(
        [{ from: rim.from, steps: [...rim.steps.slice(0, 1), [[-reach, -height]], [[-reach, height]]] }],
        fading(at, -size * 0.8, -reach, 0, '#83deff'),
      )
    : [];
};

const air = '#00abfa';

/** A small cube on the dial's plane. */
const floating = (at: Block, right: number, up: number, size: number, tones: readonly [string, string]) => {
  const [x, y] = at.at(right, 0, up);
  return tile(x, y, size, tones);
};

/** Extra speed for some hours or days, whose number stands on a green disc. */
export const speedFor = (time: string): Marks => {
  const at = dialPlace();
  const badge = block(180, 59);
  return [
    glow(at, 110),
    streak(at, -104, 0, 32, 7, air),
    streak(at, -96, 0, 0, 7, air),
    streak(at, -72, -10, -38, 7, air),
    streak(at, 58, 86, -26, 7, '#ffe45d'),
    gauge(at, 1, radius),
    floating(at, -radius, 8, 24, [rose, pink]),
    floating(at, -4, 32, 17, [pale, cyan]),
    floating(at, -8, -38, 22, [cyan, deep]),
    floating(at, 88, -26, 17, [gold, bronze]),
    badge.frontSolid(disc(0, 0, 39), [green, moss], 13),
    badge.front(caption(time, '', 0, -16, 32), white),
  ];
};

/** Extra speed until the month ends, for which a calendar leaf with a part of its circle gone stands. */
export const speedForMonth = (): Marks => {
  const at = dialPlace();
  const leaf = block(150, 115);
  return [
    glow(at, 110),
    streak(at, -96, 0, 0, 7, air),
    gauge(at, 1, radius),
    streak(at, -106, -radius + 4, 24, 16, '#e50063'),
    floating(at, -radius + 4, 24, 24, [rose, pink]),
    floating(at, -8, -38, 22, [cyan, deep]),
    calendar(leaf, 70, 72, blue, deep),
    leaf.front(disc(35, 28, 21), green),
    leaf.front(sector(35, 28, 21.5, 0, 90), white),
  ];
};
