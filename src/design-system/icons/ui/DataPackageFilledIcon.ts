/*
 * The letter strokes come as a list, spread so each is cut from the box.
 */
import { box, cut } from '../draw';
import { strokes } from '../glyphs';

export const DataPackageFilledIcon = () => cut(box(5, 5, 27, 27, 2), ...strokes('GB', 16, 16, 8.4, 1.8, 2.4));
