/*
 * The same eye and pupil as EyeOffIcon, without the slash.
 */
import { disc, line } from '../draw';
import { eye } from '../shapes';

export const EyeOpenIcon = () => line(eye) + disc(16, 16, 4.75);
