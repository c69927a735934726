import type { ColorToken } from '../theme/tokens';

/** Frame, label and icon by size; buttons in the header share them. */
export const buttonSizes = {
  XS: {
    frame: { minHeight: 32, paddingHorizontal: 16, paddingVertical: 6 },
    text: 'XS',
    labelMargin: 8,
    icon: 'S',
  },
  S: {
    frame: { minHeight: 40, paddingHorizontal: 16, paddingVertical: 9 },
    text: 'S',
    labelMargin: 8,
    icon: 'M',
  },
  M: {
    frame: { minHeight: 48, paddingHorizontal: 24, paddingVertical: 11 },
    text: 'M',
    labelMargin: 12,
    icon: 'M',
  },
  L: {
    frame: { minHeight: 56, paddingHorizontal: 32, paddingVertical: 14 },
    text: 'L',
    labelMargin: 12,
    icon: 'M',
  },
} as const;

interface Look {
  background?: ColorToken;
  label: ColorToken;
}

const plain = {
  enabled: { label: 'text-interactive-primary_inverted' },
  disabled: { label: 'text-interactive-primary_disabled' },
} satisfies Record<string, Look>;

const disabled: Look = { background: 'bg-interactive-primary_disabled', ...plain.disabled };

const looks: Record<'primary' | 'secondary' | 'tertiary', { enabled: Look; disabled: Look }> = {
  primary: { enabled: { background: 'bg-interactive-primary', ...plain.enabled }, disabled },
  secondary: {
    enabled: { background: 'bg-interactive-secondary', label: 'text-interactive-primary' },
    disabled,
  },
  tertiary: {
    enabled: { label: 'text-interactive-primary' },
    disabled: { label: 'text-interactive-tertiary_disabled' },
  },
};

export function buttonColors(button: {
  type?: keyof typeof looks;
  disabled?: boolean;
  inverted?: boolean;
}): Look {
  const look = (button.type && looks[button.type]) ?? plain;
  if (button.disabled) return look.disabled;
  return button.inverted && button.type === 'tertiary' ? plain.enabled : look.enabled;
}
