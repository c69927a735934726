/*
 * Badge card with a slot at the top and a portrait below.
 */
import { frame, line, ring } from '../draw';

export const EmployeeIcon = () =>
  frame(6, 3, 26, 29) + line('M13 8H19M11 24.5V23A5 5 0 0 1 21 23V24.5') + ring(16, 15, 4);
