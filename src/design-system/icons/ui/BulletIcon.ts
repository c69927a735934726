/*
 * A solid dot of radius 4, one less than the outlined bullet.
 */
import { disc } from '../draw';

export const BulletIcon = () => disc(16, 16, 4);
