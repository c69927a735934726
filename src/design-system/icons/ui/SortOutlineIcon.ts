/*
 * Strokes the same funnel path that SortFilledIcon grows.
 */
import { line } from '../draw';
import { funnel } from '../laterShapes';

export const SortOutlineIcon = () => line(funnel);
