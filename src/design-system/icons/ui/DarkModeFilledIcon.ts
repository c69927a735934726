import { grow } from '../draw';
import { moon, nightSky } from '../shapes';

export const DarkModeFilledIcon = () => grow(moon) + nightSky();
