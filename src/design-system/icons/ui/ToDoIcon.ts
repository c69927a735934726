/*
 * Generates three ticks; relative l commands mean just the starting y changes.
 */
import { line } from '../draw';

export const ToDoIcon = () =>
  line([8, 16, 24].map((y) => `M5 ${y - 0.25}l2 2l3 -3.5`).join('')) + line('M15 8H24M15 16H27M15 24H22');
