/** One press of a finger or the mouse. */
export interface Tap {
  x: number;
  y: number;
  /** In milliseconds. */
  time: number;
  /** The control that was hit. */
  hit: unknown;
}

const longestPause = 500;
const longestDistance = 40;

/** Whether a tap is the second of a double tap. */
export const isSecondTap = (first: Tap | undefined, { x, y, time }: Tap): boolean =>
  first !== undefined &&
  time - first.time < longestPause &&
  Math.hypot(x - first.x, y - first.y) < longestDistance;
