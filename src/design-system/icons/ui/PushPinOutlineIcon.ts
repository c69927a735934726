/*
 * Strokes the pin's outline but keeps the needle solid, as in PushPinFilledIcon.
 */
import { line, solid } from '../draw';
import { pushPin } from '../laterShapes';

export const PushPinOutlineIcon = () => line(pushPin) + solid('M15 19V24.6L16 29L17 24.6V19Z');
