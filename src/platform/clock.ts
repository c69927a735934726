import { device } from './device';

/** Milliseconds since the epoch; follows the phone page's clock offset. */
export const now = () => Date.now() + device.get().clockOffset;
