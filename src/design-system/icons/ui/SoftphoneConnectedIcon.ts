/*
 * Draws a laptop, then a small headset on its screen at width 1, which keeps the fine details
 * apart.
 */
import { frame, line } from '../draw';

export const SoftphoneConnectedIcon = () =>
  frame(4, 6, 28, 24) +
  line('M3 26H29') +
  line(
    'M12.5 13.5V13A3.5 3.5 0 0 1 19.5 13V13.5M12.5 13V17A2 2 0 0 1 12.5 13ZM19.5 13V17A2 2 0 0 0 19.5 13ZM19.5 17V18.5A1.5 1.5 0 0 1 18 20H17.5M15 19.3H17A0.7 0.7 0 0 1 17 20.7H15A0.7 0.7 0 0 1 15 19.3Z',
    1,
  );
