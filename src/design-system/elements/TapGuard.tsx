import type { ReactElement } from 'react';

/** Only for browsers. On a phone each `Pressable` checks its own taps, since only it knows which of them hit it. */
export const TapGuard = ({ children }: { children: ReactElement }) => children;
