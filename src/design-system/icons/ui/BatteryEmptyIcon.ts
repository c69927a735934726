import { line } from '../draw';
import { battery, struck } from '../shapes';

export const BatteryEmptyIcon = () => struck(line(battery));
