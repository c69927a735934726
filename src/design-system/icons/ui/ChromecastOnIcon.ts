/*
 * Adds a filled picture area, with a disc around (3, 27) cut away to clear its lower-left corner.
 */
import { box, cut, disc } from '../draw';
import { castScreen } from '../laterShapes';

export const ChromecastOnIcon = () => castScreen(27) + cut(box(6.8, 8.9, 25.2, 23.1, 1), disc(3, 27, 15));
