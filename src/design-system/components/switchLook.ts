import type { ColorToken } from '../theme/tokens';

export interface SwitchProps {
  value: boolean;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
  /** In a row that speaks for it and can be pressed itself. */
  inRow?: boolean;
}

interface Look {
  off: ColorToken;
  on: ColorToken;
  thumb: ColorToken;
}

const enabled: Look = {
  off: 'bg-interactive-secondary',
  on: 'bg-interactive-primary',
  thumb: 'fg-netural-primary_twinwhite',
};
const disabled: Look = {
  off: 'bg-interactive-secondary_disabled',
  on: 'bg-interactive-secondary_disabled',
  thumb: 'fg-interactive-secondary_disabled',
};

export const switchLook = (isDisabled = false) => (isDisabled ? disabled : enabled);
