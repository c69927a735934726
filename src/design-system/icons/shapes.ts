import { arc, cut, disc, grow, line, ring, turn } from './draw';

// Centre lines, unless a remark says otherwise: `line` draws one, `solid` fills it, `grow` fills it to the line's edge.

export const cloud = 'M9.5 25A5.5 5.5 0 0 1 9.06 14.02A7 7 0 0 1 22.94 14.02A5.5 5.5 0 0 1 22.5 25Z';
/** The cloud without its floor, for arrows that pass through it. */
export const openCloud = 'M8 24.8A5.5 5.5 0 0 1 9.06 14.02A7 7 0 0 1 22.94 14.02A5.5 5.5 0 0 1 24 24.8';
export const handset =
  'M7.2 6H10.5A1.2 1.2 0 0 1 11.7 6.9L13 11.2A1.4 1.4 0 0 1 12.6 12.6L10.9 14.1C12.5 17.3 14.9 19.7 18.1 21.3L19.6 19.6A1.4 1.4 0 0 1 21 19.2L25.3 20.5A1.2 1.2 0 0 1 26.2 21.7V25A3 3 0 0 1 23.2 28C12.7 28 4.2 19.5 4.2 9A3 3 0 0 1 7.2 6Z';
export const roof = 'M3.5 14.5L16 5L28.5 14.5';
/** An open eye without its pupil (a disc of 4.75 about the middle). */
export const eye = 'M3.6 16C6 11.6 10.6 8.6 16 8.6S26 11.6 28.4 16C26 20.4 21.4 23.4 16 23.4S6 20.4 3.6 16Z';
/** A hand that points up, to stand on a cuff (11.8 to 23.7, from y 24.5). */
export const hand =
  'M11.8 16.4V6A1.95 1.95 0 0 1 15.7 6V12.6A1.7 1.7 0 0 1 19.1 12.6V13.4A1.7 1.7 0 0 1 22.5 13.4V14.8A1.25 1.25 0 0 1 25 14.8V20.6C25 22.3 23.7 22.9 23.7 24.5H11.8C11.8 21.6 8 18.6 6.9 15.4A1.7 1.7 0 0 1 10 13.9Z';
export const pencil = 'M24 4L28 8L13 23L5 27L9 19Z';
export const pin = 'M16 28L8.93 20.93A10 10 0 1 1 23.07 20.93Z';
export const shackle = 'M11 15V9A5 5 0 0 1 21 9V15';
export const shield =
  'M16 4C13.8 6 10.8 7 7 7V18C7 22.8 10.4 25.7 16 28C21.6 25.7 25 22.8 25 18V7C21.2 7 18.2 6 16 4Z';
export const star =
  'M16 5L19.23 12.55L27.41 13.29L21.23 18.7L23.05 26.71L16 22.5L8.95 26.71L10.77 18.7L4.59 13.29L12.77 12.55Z';
export const tag = 'M4 8H21.5L27.7 15.6L21.5 24H4Z';
/** The inner edge of the warning triangle, whose band lies outside it. */
export const triangle = 'M16 7L26.5 25H5.5Z';

/** The tray under a download or upload. */
export const tray = 'M6 22V27.5H26V22';
/** The status marks' tick, cross and i. */
export const tick = 'M11 16.5L14.5 20L21 13';
export const crossMark = 'M12.5 12.5L19.5 19.5M19.5 12.5L12.5 19.5';
export const info = () => disc(16, 11.15, 1.15) + line('M16 15V21');
/** An exclamation mark by its bar's ends and its dot. */
export const exclamation = (top = 10, bottom = 19, dot = 22.5, radius = 1.275) =>
  line(`M16 ${top + 1}V${bottom - 1}`) + disc(16, dot, radius);
export const question = () =>
  line(
    'M11 11.8C11 8.9 13 7.25 16.1 7.25C19.3 7.25 21.3 9 21.3 11.6C21.3 13.8 20.2 14.9 18.5 16.1C16.9 17.3 16.2 18.3 16.2 20.5',
    2.5,
    'flat',
  ) + disc(16.2, 24.5, 2);

/** An arrow from one point to another, its arms reaching back and out by `arm`. */
export function arrow(x: number, y: number, tipX: number, tipY: number, arm: number) {
  const length = Math.hypot(tipX - x, tipY - y);
  const [dx, dy] = [((tipX - x) / length) * arm, ((tipY - y) / length) * arm];
  return `M${x} ${y}L${tipX} ${tipY}M${tipX - dx - dy} ${tipY - dy + dx}L${tipX} ${tipY}L${tipX - dx + dy} ${tipY - dy - dx}`;
}

/** A page by its outer edges, its top right corner folded. */
export function page(left: number, top: number, right: number, bottom: number, fold: number) {
  const [l, t, r, b] = [left + 1, top + 1, right - 1, bottom - 1];
  const slant = fold - 0.59;
  return `M${l} ${t}H${r - slant}L${r} ${t + slant}V${b}H${l}ZM${r + 1 - fold} ${t}V${t - 1 + fold}H${r}`;
}

/** A cog with six teeth by its outer radius; the first points up. */
export function cog(x: number, y: number, radius: number) {
  const tip = radius - 1;
  const root = radius * 0.79 - 1;
  const at = (r: number, side: number, tooth: number) => {
    const angle = (tooth * Math.PI) / 3;
    const along = Math.sqrt(r * r - side * side);
    const px = x + along * Math.sin(angle) + side * Math.cos(angle);
    const py = y - along * Math.cos(angle) + side * Math.sin(angle);
    return `${px.toFixed(2)} ${py.toFixed(2)}`;
  };
  const [narrow, wide] = [0.15 * radius, 0.22 * radius];
  const teeth = [0, 1, 2, 3, 4, 5].map(
    (k) =>
      `${k ? `A${root} ${root} 0 0 1 ` : 'M'}${at(root, -wide, k)}L${at(tip, -narrow, k)}L${at(tip, narrow, k)}L${at(root, wide, k)}`,
  );
  return `${teeth.join('')}A${root} ${root} 0 0 1 ${at(root, -wide, 0)}Z`;
}

/** Two arrows that chase each other anticlockwise round the middle. */
export function chase(radius: number, arm: number) {
  const [x, y] = [16 + 0.8 * radius, 16 + 0.6 * radius];
  const half =
    line(`M${x} ${y}A${radius} ${radius} 0 0 0 16 ${16 - radius}`) +
    line(`M16 ${16 - radius - arm}L${16 - arm} ${16 - radius}L16 ${16 - radius + arm}`);
  return half + turn(half, 180);
}

/** Head and shoulders: a ring and the half ring that it rests on. */
export const person = () => ring(16, 10, 7) + line('M6 26A10 10 0 0 1 26 26');

/** The ringing bell in line. */
export const bell = () =>
  line('M8.4 22V11.6A7.6 7.6 0 0 1 23.6 11.6V22M5 22H27') + line('M12 22.9A4 4 0 0 0 20 22.9', 2, 'flat');

/** A bin's lid with its handle. */
export const binLid = () => line('M6 8H26M11 8L12.2 4H19.8L21 8');

/** The solid diamond of the attention marks. */
export const diamond = (radius = 5) => grow('M16 8.2L23.8 16L16 23.8L8.2 16Z', radius);

/** A drawing struck through from the lower left to the upper right, with a gap above the stroke. */
export const struck = (drawing: string, longer = 0) =>
  cut(drawing, line('M-4 36.2L36.2 -4', 4, 'flat')) +
  line(`M${7.6 - longer} ${26 + longer}L${26.2 + longer} ${7.4 - longer}`);

/** The signs beside the handset of the call icons. */
export const callSigns = {
  forwarded: arrow(17.2, 10, 26.5, 10, 4),
  incoming: 'M28.2 4L19.2 13M19.2 6V13H26.2',
  inUse: arc(17.3, 15.3, 5.25, 0, 90) + arc(16.9, 15.6, 9.75, 0, 90),
  missed: 'M19.26 5.96L26.34 13.04M26.34 5.96L19.26 13.04',
  outgoing: 'M19.2 13L28.2 4M21.2 4H28.2V11',
  paused: 'M22.2 6V13M26.2 6V13',
  queueReturn: 'M20.8 3.9L18 6.7L20.8 9.5M18 6.7H22.1A3.9 3.9 0 0 1 22.1 14.5H20.8',
};
