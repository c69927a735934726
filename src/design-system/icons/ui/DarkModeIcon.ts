/*
 * Strokes the moon and adds the same nightSky as the filled version.
 */
import { line } from '../draw';
import { moon, nightSky } from '../laterShapes';

export const DarkModeIcon = () => line(moon) + nightSky();
