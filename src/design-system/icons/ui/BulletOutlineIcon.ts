/*
 * A thin ring of radius 5, against the solid bullet's 4.
 */
import { ring } from '../draw';

export const BulletOutlineIcon = () => ring(16, 16, 5, 1);
