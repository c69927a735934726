/*
 * Strokes a closed handset above the phone body, then rings the dial at 16,18.5.
 */
import { line, ring } from '../draw';

export const PhoneLandlineIcon = () =>
  line(
    'M16 5C8.5 5 4 7.6 4 11.5C4 13.6 5.4 15 7.5 15C9.8 15 11.4 13.4 12.4 11H19.6C20.6 13.4 22.2 15 24.5 15C26.6 15 28 13.6 28 11.5C28 7.6 23.5 5 16 5ZM7.4 16L6 20V26H26V20L24.6 16',
  ) + ring(16, 18.5, 4.5);
