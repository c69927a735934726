import { Badge, LoadingBadge } from '@/design-system/components/Badge';
import { LoadingStatusTag, StatusTag } from '@/design-system/components/StatusTag';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const wrap = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;
const tags = { success: 'Aktivt', warning: 'Snart brukt opp', critical: 'Sperret', info: 'Bestilt' } as const;
const all = Object.entries({ ...tags, attention: 'Ny' }) as [keyof typeof tags, string][];

export const examples: Example[] = [
  ...(['S', 'M'] as const).map((size) => ({
    name: `Tags, ${size}`,
    draw: () => (
      <View style={wrap}>
        {all.map(([status, label]) => (
          <StatusTag key={status} status={status} label={label} size={size} showIcon />
        ))}
        <StatusTag status="info" label="Uten ikon" size={size} />
        <LoadingStatusTag size={size} showIcon />
      </View>
    ),
  })),
  {
    name: 'A long tag',
    draw: () => (
      <StatusTag
        status="warning"
        label="Abonnementet er midlertidig stengt til den ubetalte fakturaen er gjort opp"
        showIcon
      />
    ),
  },
  ...[false, true].map((compact) => ({
    name: compact ? 'Badges, compact' : 'Badges',
    draw: () => (
      <View style={wrap}>
        {(['L', 'M', 'S', 'XS'] as const).map((size) => (
          <Badge key={size} label="Nyhet" size={size} compact={compact} disableTopMargin />
        ))}
        <View style={{ paddingTop: 18 }}>
          <LoadingBadge compact={compact} />
        </View>
      </View>
    ),
  })),
];
