/*
 * Nine dots built row by row; flatMap flattens the rows before joining.
 */
import { disc } from '../draw';

export const KeypadIcon = () => [8, 16, 24].flatMap((y) => [8, 16, 24].map((x) => disc(x, y, 3))).join('');
