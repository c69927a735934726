/*
 * Bare shield outline, without the marks its sibling icons add.
 */
import { line } from '../draw';
import { shield } from '../shapes';

export const SecurityOutlineIcon = () => line(shield);
