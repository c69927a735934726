/*
 * Strokes the navigator path as the outlined state of NearMeOnIcon.
 */
import { line } from '../draw';
import { navigator } from '../laterShapes';

export const NearMeOffIcon = () => line(navigator);
