/*
 * Uncoloured solid arrowhead first, then its white edge stroked on top.
 */
import { arrowhead } from '../cursor';
import { line, solid } from '../draw';

export const CursorClassicIcon = () => [solid(arrowhead), [line(arrowhead), 'white']] as const;
