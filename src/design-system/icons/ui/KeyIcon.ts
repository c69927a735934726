/*
 * Appends the arc's path data to the key outline, so one stroke draws both.
 */
import { arc, line } from '../draw';

export const KeyIcon = () =>
  line(
    `M15.2 12.6L6 21.8V26H10.2V23.2H13V20.4H15.8L19.4 16.8A6 6 0 1 0 15.2 12.6Z${arc(21, 11, 2.8, -30, 105)}`,
  );
