/*
 * One continuous stroke forms handle and basket, above two ring wheels.
 */
import { line, ring } from '../draw';

export const CartIcon = () =>
  line('M4 5H6.8L10.4 19H25.4L28 9H7.8') + ring(12, 24, 3) + ring(23, 24, 3) + line('M14 24H21');
