import { device } from './simulated-phone/device';

/** Follows the phone page's clock offset. */
export const now = () => Date.now() + device.get().clockOffset;
export const secondsNow = () => Math.floor(now() / 1000);
