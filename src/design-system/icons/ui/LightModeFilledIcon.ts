/*
 * Joins a solid centre disc with the sunRays strokes LightModeIcon also uses.
 */
import { disc, line } from '../draw';
import { sunRays } from '../laterShapes';

export const LightModeFilledIcon = () => disc(16, 16, 7) + line(sunRays);
