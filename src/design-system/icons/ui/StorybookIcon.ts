/*
 * Cuts a notched bookmark and a thick S-shaped curve out of a slightly slanted cover, so both show
 * the background.
 */
import { cut, grow, line, solid } from '../draw';

export const StorybookIcon = () =>
  cut(
    grow('M6.5 5.4L25.5 4V28L7.4 27.2Z'),
    solid('M20.9 1V7.4L22.25 6.2L23.6 7.4V1Z'),
    line(
      'M20 12.6C19.6 10.6 18.1 9.6 16 9.6C13.6 9.6 12.2 10.8 12.2 12.6C12.2 16.9 20.4 14.9 20.4 19.6C20.4 21.9 18.6 23.2 16 23.2C13.4 23.2 11.8 21.9 11.5 19.7',
      3.2,
      'flat',
    ),
  );
