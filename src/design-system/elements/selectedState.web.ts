import type { PressableProps } from './press';

/** Tells a screen reader that a button is the chosen one of several; in a browser buttons can't be "selected". */
export const selectedState = (isSelected: boolean) =>
  ({ 'aria-pressed': isSelected }) as unknown as Partial<PressableProps>;
