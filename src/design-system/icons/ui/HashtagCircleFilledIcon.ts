/*
 * hashBars() gives a list, spread here so every bar is cut out.
 */
import { cut, disc } from '../draw';
import { hashBars } from '../laterShapes';

export const HashtagCircleFilledIcon = () => cut(disc(16, 16, 13), ...hashBars());
