import { line } from '../draw';
import { moon, nightSky } from '../shapes';

export const DarkModeIcon = () => line(moon) + nightSky();
