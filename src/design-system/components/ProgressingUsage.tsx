import { toFixedLocalized } from '@/core/format/numbers';
import { type MeterAccessibility, UsageMeter } from './UsageMeter';

export interface ProgressingUsageProps extends MeterAccessibility {
  title: string;
  start: string;
  end: string;
  /** The used share of a quota, above 1 when more was used than there is. */
  progress: number;
}

export const ProgressingUsage = ({ progress, ...props }: ProgressingUsageProps) => (
  <UsageMeter
    accessibilityValue={{
      min: 0,
      max: 100,
      now: Math.min(Math.round(progress * 100), 100),
      text: `${toFixedLocalized(progress * 100, 1)} %`,
    }}
    {...props}
    // Even a little use shows on the bar.
    bar={{ progress: Math.min(Math.max(progress, 0.05), 1) }}
  />
);
