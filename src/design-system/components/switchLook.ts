import type { ColorToken } from '../theme/tokens';

export interface SwitchProps {
  value: boolean;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
  /** The row around the switch is what is pressed and what screen readers announce. */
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
