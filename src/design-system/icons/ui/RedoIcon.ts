/*
 * Curves through a half-turn into an arrow tip at 21.5,19.5.
 */
import { line } from '../draw';

export const RedoIcon = () => line('M17 8.5H15A5.5 5.5 0 0 0 15 19.5H21.5M18 16L21.5 19.5L18 23');
