/*
 * The arc's 294-degree end meets the arrowhead's corner at 6,11.5.
 */
import { arc, line } from '../draw';

export const ReloadIcon = () => line(`${arc(16, 16, 11, 294, 240)}M5.6 6L6 11.5H11.5`);
