/*
 * Cuts the stroked shine out of the grown drop, leaving it as a gap.
 */
import { cut, grow, line } from '../draw';
import { waterDrop, waterShine } from '../laterShapes';

export const WaterFilledIcon = () => cut(grow(waterDrop), line(waterShine));
