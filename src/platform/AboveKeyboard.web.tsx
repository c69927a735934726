import type { ReactNode } from 'react';

/** The browser makes room for its keyboard itself. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => children;
