/*
 * Strokes the same bolt path that LightningFilledIcon passes to grow.
 */
import { line } from '../draw';
import { bolt } from '../laterShapes';

export const LightningOutlineIcon = () => line(bolt);
