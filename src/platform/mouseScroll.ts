import type { Unsubscribe } from './types';

/** A phone scrolls by touch. */
export const startMouseScroll = (): Unsubscribe => () => {};
