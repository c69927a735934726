import type { RefObject } from 'react';

/** A list, or what an animation made of one. */
export type ScrollingList = RefObject<{ getScrollableNode?: () => unknown } | null>;

/** A phone scrolls every list. */
export const useScrollByKeyboard = (_list: ScrollingList): void => {};
