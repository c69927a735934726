/*
 * Mirrors ReloadIcon, so changes to its arc or arrowhead carry over.
 */
import { mirror } from '../draw';
import { ReloadIcon } from './ReloadIcon';

export const SkipForwardIcon = () => mirror(ReloadIcon());
