/*
 * The battery has no charge bar and is struck through with a gap.
 */
import { line } from '../draw';
import { battery } from '../laterShapes';
import { struck } from '../shapes';

export const BatteryEmptyIcon = () => struck(line(battery));
