/*
 * The bar is 2 wide, the shortest of the charge levels.
 */
import { box, line } from '../draw';
import { battery } from '../laterShapes';

export const BatteryLowIcon = () => line(battery) + box(7, 12, 9, 20);
