/*
 * Repeats the default measures of `exclamation`, but as two separate cutters.
 */
import { cut, disc, line } from '../draw';
import { diamond } from '../shapes';

export const AttentionCircleFlatIcon = () => cut(diamond(), line('M16 11V18'), disc(16, 22.5, 1.275));
