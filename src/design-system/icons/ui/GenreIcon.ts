/*
 * Sad mask behind a happy one of the same shape.
 */
import { cut, grow, line, move } from '../draw';

export function GenreIcon() {
  const mask = 'M6 5A1 1 0 0 1 7 4H17A1 1 0 0 1 18 5V12A6 6 0 0 1 6 12Z';
  // Derived by moving the first mask, so both keep one outline.
  const front = move(mask, 8, 10);
  const sad = line(`${mask}M9 9L10 8M14 8L15 9M9 14A3 3 0 0 1 15 14`);
  // Cutting the grown front mask clears the sad one's lines behind it.
  return cut(sad, grow(front)) + line(`${front}M16.8 18.5H18.2M21.8 18.5H23.2M17 22A3 3 0 0 0 23 22`);
}
