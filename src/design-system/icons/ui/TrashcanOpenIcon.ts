/*
 * Tilts the lid 15 degrees about 16,8 and starts the body lower, at y=14.
 */
import { line, move, turn } from '../draw';
import { binLid } from '../shapes';

export const TrashcanOpenIcon = () =>
  move(turn(binLid(), 15, 16, 8), 0.65, -0.1) + line('M8 14V28H24V14M13 15V23M19 15V23');
