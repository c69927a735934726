import { arc, grow, line, move, polar, scale, solid } from './draw';

const head = 'M9.5 5.4L25.5 18.9L18 20.4L13.4 25.9Z';
const stem = 'M18 20.4L21.9 27.1';
const smaller = (path: string) => move(scale(path, 0.69, 0, 0), 6.9, 7.7);

export const pointers = { large: [head, stem], small: [smaller(head), smaller(stem)] } as const;

/** The mouse pointer over a white rim, with the signs about it. */
export const cursor = ([body, tail]: readonly [string, string], signs = '') =>
  [[grow(body, 2) + line(tail, 4), 'white'], grow(body) + line(tail) + signs] as const;

/** The same hollow, without a rim. */
export const hollowCursor = ([body, tail]: readonly [string, string], signs = '') =>
  [[solid(body), 'white'], line(body) + line(tail) + signs] as const;

/** The classic pointer's body. */
export const arrowhead = 'M8.2 4.2V24.9L12.5 20.6L15.7 27.9L19.8 26.1L16.9 19.6H24.7Z';

export const rays = () =>
  [240, 285, 330, 15, 60]
    .map((bearing) => line(`M${polar(13.2, 10.9, 4.45, bearing)}L${polar(13.2, 10.9, 6.15, bearing)}`))
    .join('');
export const ripples = () => line(arc(14.25, 13.5, 5, 228, 72) + arc(14.25, 13.5, 9, 220, 80));
