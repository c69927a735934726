/** One press of a finger or the mouse. */
export interface Tap {
  x: number;
  y: number;
  /** In milliseconds. */
  time: number;
  /** The control that was hit. */
  hit: unknown;
  /** For how many milliseconds that control had been in sight. */
  shownFor: number;
}

const longestPause = 500;
const longestDistance = 40;

/**
 * Whether a tap is the second of a double tap. What the first one opens may take a while to appear, and nobody means a
 * control that came under the finger a moment ago.
 */
export const isSecondTap = (first: Tap | undefined, { x, y, time, shownFor }: Tap): boolean =>
  first !== undefined &&
  Math.min(time - first.time, shownFor) < longestPause &&
  Math.hypot(x - first.x, y - first.y) < longestDistance;
