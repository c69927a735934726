import { arc, grow, line, move, polar, scale, solid } from './draw';

const head = 'M9.5 5.4L25.5 18.9L18 20.4L13.4 25.9Z';
const stem = 'M18 20.4L21.9 27.1';
const smaller = (path: string, x: number, y: number) => move(scale(path, 0.69, 0, 0), x, y);
const ray = (bearing: number) => `M${polar(13.2, 10.9, 4.45, bearing)}L${polar(13.2, 10.9, 6.15, bearing)}`;

/** The mouse pointer's head and stem, and the signs about it. */
const pointers = {
  plain: () => [head, stem, ''],
  rays: () => [
    smaller(head, 6.8, 7.7),
    smaller(stem, 6.8, 7.7),
    line([240, 285, 330, 15, 60].map(ray).join('')),
  ],
  ripples: () => [
    smaller(head, 7.1, 8.6),
    smaller(stem, 7.1, 8.6),
    line(arc(14.25, 13.5, 5, 228, 72) + arc(14.25, 13.5, 9, 220, 80)),
  ],
} satisfies Record<string, () => [string, string, string]>;
type Style = keyof typeof pointers;

/** A solid pointer over a white rim. */
export function cursor(style: Style) {
  const [body, tail, signs] = pointers[style]();
  return [[grow(body, 2) + line(tail, 4), 'white'], grow(body) + line(tail) + signs] as const;
}

/** A hollow pointer without a rim. */
export function hollowCursor(style: Style) {
  const [body, tail, signs] = pointers[style]();
  return [[solid(body), 'white'], line(body) + line(tail) + signs] as const;
}

/** The classic pointer's body. */
export const arrowhead = 'M8.2 4.2V24.9L12.5 20.6L15.7 27.9L19.8 26.1L16.9 19.6H24.7Z';
