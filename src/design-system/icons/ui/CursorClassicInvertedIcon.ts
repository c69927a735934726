/*
 * Swaps the colours: white body, and an edge without its own colour.
 */
import { arrowhead } from '../cursor';
import { line, solid } from '../draw';

export const CursorClassicInvertedIcon = () => [[solid(arrowhead), 'white'], line(arrowhead)] as const;
