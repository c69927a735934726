/*
 * Two opposed arrows: the upper points left, the lower points right.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const ContentSwitcherIcon = () => line(arrow(18, 11, 6, 11, 5) + arrow(14.5, 21, 26.5, 21, 5));
