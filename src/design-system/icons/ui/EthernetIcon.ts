/*
 * Socket frame around a solid stepped plug, with three contacts cut out of the plug as flat-ended
 * strokes.
 */
import { cut, frame, line, solid } from '../draw';

export const EthernetIcon = () =>
  frame(3, 4, 29, 28, 2) +
  cut(
    solid('M8 9.5H24V19.5H21.5V21H19.5V23H12.5V21H10.5V19.5H8Z'),
    line('M12 11.5V15.5M16 11.5V15.5M20 11.5V15.5', 2, 'flat'),
  );
