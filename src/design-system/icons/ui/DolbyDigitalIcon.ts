/*
 * One D shape and its mirror image, both cut from a solid box.
 */
import { box, cut, mirror, solid } from '../draw';

export function DolbyDigitalIcon() {
  const half = solid('M5.6 9.65H8.35A6.35 6.35 0 0 1 8.35 22.35H5.6Z');
  return cut(box(3, 7.05, 29, 24.95), half, mirror(half));
}
