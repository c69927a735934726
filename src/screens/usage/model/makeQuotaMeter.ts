import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { type DataUsage, formatBytes } from './dataAmounts';

export const describeUse = (bytes: number) =>
  getString('generic_subscription_usage_unlimited__format', { consumed: formatBytes(bytes) });

export const describeLeft = (bytes: number) =>
  getString('generic_amount_remains__format', { amount: formatBytes(bytes) });

/** How much of a data quota is used. */
export const makeQuotaMeter = (key: string, { consumed, assigned, left }: DataUsage): ContentItem => ({
  type: 'progressingUsage',
  key,
  props: {
    title: describeUse(consumed),
    start: describeLeft(left),
    end: formatBytes(assigned),
    progress: consumed / assigned,
  },
});
