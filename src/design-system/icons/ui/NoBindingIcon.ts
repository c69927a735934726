/*
 * Draws one chain half with its break marks, then repeats it turned 180 degrees.
 */
import { line, turn } from '../draw';

export function NoBindingIcon() {
  const half = line('M15 11.1L20.17 6.17A4 4 0 0 1 25.83 11.83L20.7 16.7M12 5V8M7 7L9.1 9.1M5 12H8');
  return half + turn(half, 180);
}
