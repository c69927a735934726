import { currentLanguage$, sourceLanguage } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { type MeterAccessibility, UsageMeter } from './UsageMeter';

export interface UnlimitedUsageProps extends MeterAccessibility {
  title: string;
}

const unlimited = { en: 'Unlimited', nb: 'Ubegrenset' };

export function UnlimitedUsage(props: UnlimitedUsageProps) {
  const { colors } = useKvadra().theme;
  const language = useObservable(currentLanguage$) ?? sourceLanguage;
  return (
    <UsageMeter
      {...props}
      bar={{ variant: 'unlimited' }}
      start={unlimited[language]}
      end={{ icon: <UIIcon name="InfinityIcon" size="S" fill={colors['fg-neutral-secondary']} /> }}
    />
  );
}
