/*
 * The crack is a filled band from x 8 to 24, so it runs into both sides.
 */
import { frame, line, solid } from '../draw';

export const BrokenScreenIcon = () =>
  frame(7, 3, 25, 29) +
  line('M14 8H18') +
  solid(
    'M8 15.4L12.6 13.8L14.8 15L17.4 11.4L19.8 12.6L24 10.5V12.9L20.4 15.2L18.2 14.4L16.8 17.4L19.8 19.4L20.8 21.8L24 22.3V24.6L19.2 23.8L17.6 20.9L13.6 19.2L11.8 16.8L8 17.6Z',
  );
