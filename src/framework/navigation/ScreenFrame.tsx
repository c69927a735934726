import type { ReactElement } from 'react';

export interface ScreenFrameProps {
  /** What the screen is called, also where its header shows no title. */
  name: string;
  children: ReactElement;
}

/** Wraps a screen's content. Phones announce a new screen and restore the focus in the previous one by themselves. */
export const ScreenFrame = ({ children }: ScreenFrameProps) => children;
