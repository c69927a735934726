/*
 * `line` comes last, so the stroke keeps its width when the handset shrinks.
 */
import { line, move, scale, turn } from '../draw';
import { handset } from '../shapes';

export const CallEndIcon = () => line(move(scale(turn(handset, 135), 0.85), 0, 2.2));
