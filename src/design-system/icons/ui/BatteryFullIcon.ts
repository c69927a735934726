import { box, line } from '../draw';
import { battery } from '../shapes';

export const BatteryFullIcon = () => line(battery) + box(7, 12, 22, 20);
