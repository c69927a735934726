/*
 * Strokes a closed paper plane plus a fold line from 13,19.
 */
import { line } from '../draw';

export const SendIcon = () => line('M26 6L4 14L13 19L18 28ZM13 19L17.6 14.4');
