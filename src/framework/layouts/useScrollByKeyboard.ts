import type { RefObject } from 'react';

/** A list, or what an animation made of one. */
export type ScrollingList = RefObject<{ getScrollableNode?: () => unknown } | null>;

/** Only browsers need this. */
export const useScrollByKeyboard = (_list: ScrollingList): void => {};
