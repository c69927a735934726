/*
 * Outline and pupil are joined before striking, so both take the slash.
 */
import { disc, line } from '../draw';
import { eye, struck } from '../shapes';

export const EyeOffIcon = () => struck(line(eye) + disc(16, 16, 4.75));
