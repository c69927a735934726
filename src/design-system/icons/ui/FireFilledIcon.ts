/*
 * The inner flame is a hole cut from the solid outer one.
 */
import { cut, grow } from '../draw';
import { flame, innerFlame } from '../laterShapes';

export const FireFilledIcon = () => cut(grow(flame), grow(innerFlame, 0.6));
