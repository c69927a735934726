/*
 * Outlined counterpart of LightModeFilledIcon: same centre, radius and rays.
 */
import { line, ring } from '../draw';
import { sunRays } from '../laterShapes';

export const LightModeIcon = () => ring(16, 16, 7) + line(sunRays);
