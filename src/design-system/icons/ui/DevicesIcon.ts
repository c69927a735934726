/*
 * The rear screen's outline stops three units short of the front device.
 */
import { frame, line } from '../draw';

export const DevicesIcon = () => line('M13 28H4V4H22V7M21.5 14H23.5') + frame(16, 10, 29, 29);
