/*
 * Strokes one bar, 16 wide and centred on 16,16.
 */
import { line } from '../draw';

export const MinusIcon = () => line('M8 16H24');
