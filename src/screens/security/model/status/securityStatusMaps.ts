import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { ColorToken } from '@/design-system/theme/tokens';

export type SecurityStatusLevel = 'critical' | 'warning' | 'success' | 'attention' | 'neutral';
type ByLevel<Value> = Readonly<Record<SecurityStatusLevel, Value>>;

export const statusToFillColorMap = {
  critical: 'fg-critical-primary',
  warning: 'fg-warning-primary',
  success: 'fg-success-primary',
  attention: 'fg-attention-primary',
  neutral: 'fg-neutral-primary',
} satisfies ByLevel<ColorToken>;

export const statusToFillBackgroundColorMap = {
  critical: 'bg-critical-primary',
  warning: 'bg-warning-primary',
  success: 'bg-success-primary',
  attention: 'bg-attention-primary',
  neutral: 'bg-neutral-secondary',
} satisfies ByLevel<ColorToken>;

export const statusToIconMap: ByLevel<UIIconName> = {
  critical: 'SecurityOffIcon',
  warning: 'SecurityAlertIcon',
  success: 'SecurityOnIcon',
  attention: 'AttentionCircleFilledIcon',
  neutral: 'InfoCircleOutlineIcon',
};

/** A level in a word, as it is read aloud. */
export const statusToLocalizedText = (level: SecurityStatusLevel): string =>
  level === 'neutral' ? '' : getString(`generic_${level}_status`);
