/*
 * Sets a play triangle between two rows of four dashes, like film perforations.
 */
import { frame, line } from '../draw';

export const VideoOnDemandIcon = () =>
  frame(2, 4, 30, 28) +
  line('M8 9H9M13 9H14M18 9H19M23 9H24M8 23H9M13 23H14M18 23H19M23 23H24M14 13L18.6 16L14 19Z');
