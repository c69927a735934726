/*
 * The charge bar is 15 wide here, the full measure for its siblings.
 */
import { box, line } from '../draw';
import { battery } from '../laterShapes';

export const BatteryFullIcon = () => line(battery) + box(7, 12, 22, 20);
