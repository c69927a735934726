/*
 * Letters are shrunk to 0.7 before being cut out of the box.
 */
import { box, cut, scale } from '../draw';
import { kiLetters } from '../laterShapes';

export const KIFilledIcon = () => cut(box(3, 3, 29, 29, 2), scale(kiLetters(), 0.7, 15.7, 17.1));
