/*
 * Uses the filled variant's (1, -1) shift, so both line up.
 */
import { line, move } from '../draw';
import { handset, struck } from '../shapes';

export const CallOffIcon = () => struck(line(move(handset, 1, -1)));
