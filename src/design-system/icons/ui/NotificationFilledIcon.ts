/*
 * Builds a bell from a grown body, a rim line and a half-round clapper.
 */
import { grow, line, solid } from '../draw';

export const NotificationFilledIcon = () =>
  grow('M8.4 21V11.6A7.6 7.6 0 0 1 23.6 11.6V21Z') + line('M5 22H27') + solid('M11 22.5A5 5 0 0 0 21 22.5Z');
