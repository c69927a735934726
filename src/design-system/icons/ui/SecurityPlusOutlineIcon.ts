/*
 * Strokes bars of 8, slightly shorter than SecurityPlusIcon's 8.5 cuts.
 */
import { line } from '../draw';
import { shield } from '../shapes';

export const SecurityPlusOutlineIcon = () => line(shield) + line('M12 16H20M16 12V20');
