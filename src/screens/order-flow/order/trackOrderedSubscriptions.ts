import { trackMultipleSubscriptionOrder } from '@/access/analytics/events';
import type { AnalyticsService } from '@/core/locator/AnalyticsService';
import type { OrderSummaryItem } from './makeOrderLines';

const numberTypes = { NEW: 'Nytt nummer', IMPORTED: 'Porting', CHANGE: 'Endring' };

/** Tracks one purchase for all new subscriptions and one for all changes. */
export function trackOrderedSubscriptions(
  analyticsService: AnalyticsService,
  lines: readonly OrderSummaryItem[],
  isCorporate: boolean,
): void {
  const track = (kind: 'order' | 'change', ordered: readonly OrderSummaryItem[]) =>
    trackMultipleSubscriptionOrder({
      kind,
      analyticsService,
      subscriptions: ordered.map((line) => ({
        name: line.newSubscriptionName,
        price: line.newSubscriptionPrice,
        productNumberType: numberTypes[line.type],
        ...(kind === 'change' && { oldName: line.oldSubscriptionName }),
      })),
      isCorporate,
      orderId: ordered[0]?.key ?? '',
    });
  track(
    'order',
    lines.filter(({ type }) => type !== 'CHANGE'),
  );
  track(
    'change',
    lines.filter(({ type }) => type === 'CHANGE'),
  );
}
