/**
 * In seconds: within this time the service carries out what it says happens at once. A read after it tells the new
 * state, which the app counts on and the local operator keeps to.
 */
export const changeTime = 5;
