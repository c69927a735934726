/*
 * Cuts an inner kite and two thin curves out of a grown diamond, each as its own argument.
 */
import { cut, grow, line, solid } from '../draw';

export const MicrosoftEntraIDIcon = () =>
  cut(
    grow('M16 6.6L27.4 19.4L16 26.3L4.6 19.4Z', 1.6),
    solid('M16 11.4L22.5 18.5L16 22.4L9.8 18.5Z'),
    line('M15.9 12.6C17.5 11 19.5 10.4 24 11.2', 1.4, 'flat'),
    line('M16.1 21.4C14 22.8 12 23.6 6 23.4', 1.4, 'flat'),
  );
