/*
 * Frame and crack are turned together by -30; the ground line is added afterwards and stays level.
 */
import { frame, line, turn } from '../draw';

export function BrokenScreenAlternativeIcon() {
  const crack = 'M17.5 13L15.5 17.5L9.5 15.6M15.5 17.5L18.4 20.4L22.5 19.4M15.5 17.5L14.6 21.6L9.8 25.4';
  return (
    turn(frame(8.5, 4.6, 23.5, 26.6, 2) + line(`M14.5 8.6H17.5${crack}`), -30, 16, 15.6) +
    line('M10.4 28H21.4')
  );
}
