import type { FixedConsumerSubscription } from '@/api-client/services/fixed-consumer/types';
import type { FixedOrderSummary } from '@/api-client/services/fixed-order-search/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { sortByCriteria } from '@/core/arrays';
import { getString } from '@/core/texts/getString';
import {
  describePlannedDate,
  getStatusIcon,
  isCancelled,
} from '@/screens/internet-and-tv/model/fixedLocations';
import { getUniqueDQJSubs } from '@/screens/internet-and-tv/model/useGetUniqueDQJSubs';
import type { FixedPreorder, InternetSubscription } from '../types';
import { mapDqjSubscriptionToFixedSubscriptionV2 } from './mapDqjSubscriptionToFixedSubscriptionV2';

/** Puts what the customer has at the address that they want to see first before the rest. */
export const primaryAddressFirst = <Item>(
  items: readonly Item[],
  getAddressId: (item: Item) => number | undefined,
  primaryAddressId: string | undefined,
): Item[] =>
  sortByCriteria([...items], (item) => !!primaryAddressId && String(getAddressId(item)) === primaryAddressId);

/** The internet subscriptions of both platforms, each once. */
export function mergeInternetSubscriptions(
  fixedSubscriptions: readonly FixedSubscription[] = [],
  consumerSubscriptions: readonly FixedConsumerSubscription[] = [],
  primaryAddressId?: string,
): InternetSubscription[] {
  const broadband = fixedSubscriptions.filter(({ category }) => category === 'BB');
  const all = [
    ...broadband.map((subscription) => ({ ...subscription, isDqjSubscription: false })),
    ...getUniqueDQJSubs(consumerSubscriptions, broadband).map(mapDqjSubscriptionToFixedSubscriptionV2),
  ];
  return primaryAddressFirst(all, ({ address }) => address?.addressId, primaryAddressId);
}

/** Cancelled orders come last. Delivered ones are left out, since they are subscriptions by now. */
export const mapPreorders = (orders: readonly FixedOrderSummary[] = []): FixedPreorder[] =>
  orders
    .flatMap((order) =>
      order.orderId && order.orderStatus !== 'COMPLETED'
        ? {
            orderId: order.orderId,
            address: order.installationAddress?.streetAddress ?? '',
            productName: order.subscriptionProduct ?? getString('generic_subscription'),
            expectedDeliveryQuarter: describePlannedDate(order),
            statusDescription: order.statusDescription ?? '',
            statusIcon: getStatusIcon(order.orderStatus) ?? ('info' as const),
            isCancelled: isCancelled(order),
          }
        : [],
    )
    .sort((a, b) => Number(a.isCancelled) - Number(b.isCancelled));
