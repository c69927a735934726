/*
 * Swaps the x and y of OverflowMenuHorizontalIcon's discs to stack them.
 */
import { disc } from '../draw';

export const OverflowMenuVerticalIcon = () => disc(16, 8, 2) + disc(16, 16, 2) + disc(16, 24, 2);
