/*
 * Three equal discs on y=16, 8 apart and centred on x=16.
 */
import { disc } from '../draw';

export const OverflowMenuHorizontalIcon = () => disc(8, 16, 2) + disc(16, 16, 2) + disc(24, 16, 2);
