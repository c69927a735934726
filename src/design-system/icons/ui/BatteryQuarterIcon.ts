/*
 * The bar is 4 wide, about a quarter of the full battery's 15.
 */
import { box, line } from '../draw';
import { battery } from '../laterShapes';

export const BatteryQuarterIcon = () => line(battery) + box(7, 12, 11, 20);
