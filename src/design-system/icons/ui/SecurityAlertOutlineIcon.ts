/*
 * Draws the exclamation mark on an outlined shield instead of cutting it.
 */
import { line } from '../draw';
import { exclamation, shield } from '../shapes';

export const SecurityAlertOutlineIcon = () => line(shield) + exclamation();
