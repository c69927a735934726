/*
 * Strokes the shared cloth, then the same pole from y = 10 to 27.
 */
import { line } from '../draw';
import { flag } from '../laterShapes';

export const FlagOutlineIcon = () => line(flag) + line('M7 10V27');
