/*
 * Three rows of two dots; join('') keeps commas out of the result.
 */
import { disc } from '../draw';

export const DragDotsIcon = () => [8, 16, 24].map((y) => disc(12, y, 2) + disc(20, y, 2)).join('');
