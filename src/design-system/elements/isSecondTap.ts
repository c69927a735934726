/** One press of a finger or the mouse. */
export interface Tap {
  x: number;
  y: number;
  /** In milliseconds. */
  time: number;
  /** What lies there. */
  hit: unknown;
}

const longestPause = 500;
const longestWay = 40;

/** Whether a tap is the second of a double tap. */
export const isSecondTap = (first: Tap | undefined, { x, y, time }: Tap): boolean =>
  first !== undefined &&
  time - first.time < longestPause &&
  Math.hypot(x - first.x, y - first.y) < longestWay;
