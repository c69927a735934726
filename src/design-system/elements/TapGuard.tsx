import type { ReactElement } from 'react';

/** Judges a browser's taps. On a phone each pressable does so itself, since only it knows which of them hit it. */
export const TapGuard = ({ children }: { children: ReactElement }) => children;
