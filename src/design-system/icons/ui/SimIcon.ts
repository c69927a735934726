/*
 * Bevels the card's lower right corner and frames the chip inside it.
 */
import { frame, line } from '../draw';

export const SimIcon = () => line('M4 8H28V20.1L24.1 24H4Z') + frame(7, 11, 17, 21);
