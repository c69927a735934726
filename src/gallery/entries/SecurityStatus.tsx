import { LoadingSecurityStatus, SecurityStatus } from '@/design-system/components/SecurityStatus';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const labels = {
  success: 'Du er godt beskyttet',
  attention: 'Fullfør oppsettet for å bli helt beskyttet',
  warning: 'Nettvern er slått av',
  critical: 'Passordet ditt er på avveie',
} as const;
const statuses = Object.keys(labels) as (keyof typeof labels)[];

export const examples: Example[] = (['floating', 'overlay'] as const).map((variant) => ({
  name: variant,
  draw: () => (
    <View style={{ gap: 16 }}>
      {statuses.map((status) => (
        <SecurityStatus
          key={status}
          variant={variant}
          status={status}
          label={labels[status]}
          onClick={variant === 'floating' ? () => {} : undefined}
        />
      ))}
      <LoadingSecurityStatus variant={variant} />
    </View>
  ),
}));
