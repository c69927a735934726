/*
 * Strokes playMark, which PlayFilledIcon grows instead.
 */
import { line } from '../draw';
import { playMark } from '../laterShapes';

export const PlayIcon = () => line(playMark);
