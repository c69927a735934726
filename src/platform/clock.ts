/** Milliseconds since the epoch. */
export const now = () => Date.now();

/** Whole seconds since the epoch, as stored expiry times count. */
export const secondsNow = () => Math.floor(now() / 1000);
