/*
 * Filled form of the playMark path that PlayIcon strokes.
 */
import { grow } from '../draw';
import { playMark } from '../laterShapes';

export const PlayFilledIcon = () => grow(playMark);
