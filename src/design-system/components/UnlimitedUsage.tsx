import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { type MeterAccessibility, UsageMeter } from './UsageMeter';

export interface UnlimitedUsageProps extends MeterAccessibility {
  title: string;
}

export function UnlimitedUsage(props: UnlimitedUsageProps) {
  const { colors } = useKvadra().theme;
  return (
    <UsageMeter
      {...props}
      bar={{ variant: 'unlimited' }}
      start="Unlimited"
      end={{ icon: <UIIcon name="InfinityIcon" size="S" fill={colors['fg-neutral-secondary']} /> }}
    />
  );
}
