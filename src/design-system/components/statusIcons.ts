import type { UIIconName } from '../icons';
import type { ColorToken } from '../theme/tokens';

interface StatusLook {
  name: UIIconName;
  fill: ColorToken;
}

/** The filled circles that mark a status beside a text. */
export const statusIcons = {
  info: { name: 'InfoCircleFilledIcon', fill: 'fg-info-primary' },
  success: { name: 'SuccessCircleFilledIcon', fill: 'fg-success-primary' },
  warning: { name: 'WarningCircleFilledIcon', fill: 'fg-warning-primary' },
  critical: { name: 'ErrorCircleFilledIcon', fill: 'fg-critical-primary' },
  attention: { name: 'AttentionCircleFilledIcon', fill: 'fg-attention-primary' },
} satisfies Record<string, StatusLook>;

/** How far a line is set in to stand under the text of the illustrated row above it. */
export const insets = { none: 0, circleIcon: 48, productIcon: 56 };
