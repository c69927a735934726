import type { PressableProps } from './press';

/** Tells a screen reader that a button is the chosen one of several. */
export const selectedState = (isSelected: boolean): Partial<PressableProps> => ({
  'aria-selected': isSelected,
});
