/*
 * One tall tile beside two stacked ones, with two-unit gaps between them.
 */
import { frame } from '../draw';

export const DashboardIcon = () => frame(4, 4, 15, 28) + frame(17, 4, 28, 15) + frame(17, 17, 28, 28);
