/*
 * Only the moon differs from the outline version; nightSky is shared.
 */
import { grow } from '../draw';
import { moon, nightSky } from '../laterShapes';

export const DarkModeFilledIcon = () => grow(moon) + nightSky();
