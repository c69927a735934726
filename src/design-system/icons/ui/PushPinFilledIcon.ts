/*
 * Grows the pin by 0.5 and adds a needle tapering to 16,29.
 */
import { grow, solid } from '../draw';
import { pushPin } from '../laterShapes';

export const PushPinFilledIcon = () => grow(pushPin, 0.5) + solid('M15 19V23.7L16 29L17 23.7V19Z');
