/*
 * The bar is 8 wide, about half of the full battery's 15.
 */
import { box, line } from '../draw';
import { battery } from '../laterShapes';

export const BatteryHalfIcon = () => line(battery) + box(7, 12, 15, 20);
