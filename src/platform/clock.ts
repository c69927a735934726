import { device } from './simulated-phone/device';

/** Milliseconds since the epoch; follows the phone page's clock offset. */
export const now = () => Date.now() + device.get().clockOffset;

/** Whole seconds since the epoch, as stored expiry times count. */
export const secondsNow = () => Math.floor(now() / 1000);
