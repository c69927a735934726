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
 * Whether a tap is the second of a double tap. The pause is counted from when the control appeared, if that was later than
 * the first tap: what this opens may take a while, and nobody means to press what has only just appeared.
 */
export const isSecondTap = (first: Tap | undefined, { x, y, time, shownFor }: Tap): boolean =>
  first !== undefined &&
  Math.min(time - first.time, shownFor) < longestPause &&
  Math.hypot(x - first.x, y - first.y) < longestDistance;
