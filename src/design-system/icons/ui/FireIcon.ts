/*
 * Strokes the same two flame paths that the filled version cuts.
 */
import { line } from '../draw';
import { flame, innerFlame } from '../laterShapes';

export const FireIcon = () => line(flame) + line(innerFlame);
