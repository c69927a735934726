import type { UIIconName } from '../icons';
import type { ColorToken } from '../theme/tokens';
import { CircleIconUI, type CircleIconUIProps } from './CircleIconUI';

export interface CircleIconFeedbackProps extends Pick<CircleIconUIProps, 'size' | 'alignment'> {
  status?: keyof typeof looks;
}

type Look = { icon: UIIconName; backgroundColor: ColorToken; fill: ColorToken };
const critical = { backgroundColor: 'bg-critical-primary', fill: 'fg-critical-primary' } as const;
const looks = {
  warning: {
    icon: 'WarningCircleOutlineIcon',
    backgroundColor: 'bg-warning-primary',
    fill: 'fg-warning-primary',
  },
  info: { icon: 'InfoCircleOutlineIcon', backgroundColor: 'bg-info-primary', fill: 'fg-info-primary' },
  critical: { icon: 'CriticalOutlineIcon', ...critical },
  error: { icon: 'ErrorCircleOutlineIcon', ...critical },
  success: {
    icon: 'SuccessCircleOutlineIcon',
    backgroundColor: 'bg-success-primary',
    fill: 'fg-success-primary',
  },
} satisfies Record<string, Look>;

export const CircleIconFeedback = ({ status = 'success', ...props }: CircleIconFeedbackProps) => (
  <CircleIconUI {...props} {...(looks[status] ?? looks.success)} />
);
