/*
 * Generates a pair of buttons for each row, at y=17, 20 and 23.
 */
import { disc, frame, ring } from '../draw';

export const RemoteControlIcon = () =>
  frame(9, 3, 23, 29) +
  ring(16, 11, 3) +
  [17, 20, 23].flatMap((y) => [disc(14, y, 1), disc(18, y, 1)]).join('');
