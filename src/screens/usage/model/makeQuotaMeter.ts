import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { formatBytes } from './dataAmounts';

export const describeUse = (bytes: number) =>
  getString('generic_subscription_usage_unlimited__format', { consumed: formatBytes(bytes) });

interface Quota {
  consumed: number;
  assigned: number;
  left: number;
}

/** How much of a data quota is used; amounts are in bytes. */
export const makeQuotaMeter = (key: string, { consumed, assigned, left }: Quota): ContentItem => ({
  type: 'progressingUsage',
  key,
  props: {
    title: describeUse(consumed),
    start: getString('generic_amount_remains__format', { amount: formatBytes(left) }),
    end: formatBytes(assigned),
    progress: consumed / assigned,
  },
});
