import { useGetMobileSubscriptions, useGetPendingOrders1 } from '@/api-client';
import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import { withoutDuplicates } from '@/core/arrays';
import { isSameNumber, PHONE_NUMBER_REGULAR_LENGTH } from '@/core/format/phoneNumbers';

/** Numbers that move here from another operator, the newest order of each. */
export function selectPortingOrders(orders: PendingOrder[]): PendingOrder[] {
  const newestFirst = orders
    .filter(
      ({ orderType, msisdn }) => orderType === 'IMPORT' && msisdn?.length >= PHONE_NUMBER_REGULAR_LENGTH,
    )
    .sort((one, other) => other.orderDate.getTime() - one.orderDate.getTime());
  return withoutDuplicates(newestFirst, ({ msisdn }) => msisdn);
}

/** Without those that have arrived, which may be among the orders for some time. */
export function useGetPendingOrdersForMobile() {
  const { data: subscriptions } = useGetMobileSubscriptions();
  const hasArrived = (order: PendingOrder) =>
    subscriptions?.some(({ msisdn }) => isSameNumber(msisdn, order.msisdn));
  return useGetPendingOrders1({
    query: { select: (orders) => selectPortingOrders(orders).filter((order) => !hasArrived(order)) },
  });
}
