import { box, line } from '../draw';
import { battery } from '../shapes';

export const BatteryHalfIcon = () => line(battery) + box(7, 12, 15, 20);
