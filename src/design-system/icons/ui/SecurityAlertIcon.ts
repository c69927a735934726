/*
 * Cuts the exclamation mark out of the grown shield as an opening.
 */
import { cut, grow } from '../draw';
import { exclamation, shield } from '../shapes';

export const SecurityAlertIcon = () => cut(grow(shield), exclamation());
