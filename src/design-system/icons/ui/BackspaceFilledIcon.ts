/*
 * The cross's two strokes are separate cutters, taken out of the filled key.
 */
import { cut, grow, line } from '../draw';
import { backspaceKey } from '../laterShapes';

export const BackspaceFilledIcon = () => cut(grow(backspaceKey), line('M15 13L21 19'), line('M21 13L15 19'));
