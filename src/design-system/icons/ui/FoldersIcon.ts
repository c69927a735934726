/*
 * Two equal folders, the front one four units left and three down.
 */
import { cut, grow, line } from '../draw';
import { folder } from '../laterShapes';

export function FoldersIcon() {
  const front = folder(3, 9, 25, 27);
  // Removes the back lines hidden by the front folder before stroking it.
  return cut(line(folder(7, 6, 29, 24)), grow(front)) + line(front);
}
