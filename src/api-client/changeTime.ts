/**
 * Seconds that the service may take to carry out a change that it has accepted. The app refetches after this time, and
 * the local operator keeps to it.
 */
export const changeTime = 5;
