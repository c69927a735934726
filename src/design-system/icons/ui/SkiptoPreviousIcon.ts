/*
 * Mirrors SkiptoZereZide, so its right-pointing triangle points left.
 */
import { mirror } from '../draw';
import { SkiptoZereZide } from './SkiptoZereZide';

export const SkiptoPreviousIcon = () => mirror(SkiptoZereZide());
