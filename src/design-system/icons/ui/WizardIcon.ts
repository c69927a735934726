/*
 * Draws a wand upright around x 16, then turns it 45 degrees; the sparkles stay outside that turn.
 */
import { line, turn } from '../draw';
import { sparkle } from '../laterShapes';

export const WizardIcon = () =>
  turn(line('M14.25 10.3H17.75V31H14.25ZM14.25 15.5H17.75'), 45) +
  sparkle(23.5, 6.5, 3.7) +
  sparkle(14, 9, 2.2) +
  sparkle(24, 17, 2.2);
