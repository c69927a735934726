import type { ReactElement } from 'react';

export interface ScreenFrameProps {
  /** What the screen is called, also where its header shows no title. */
  name: string;
  children: ReactElement;
}

/** What is round a screen's content. A phone tells of a new screen by itself, and keeps the place in the old one. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;
