import { read } from '../../scheme/read';

export const { findSubscriptionOrders, getFindSubscriptionOrdersQueryKey, getFindSubscriptionOrdersQueryOptions, useFindSubscriptionOrders } =
  read<unknown>()('findSubscriptionOrders', '/fixed-order-search/v2/orders');
export const { findProjectOrders, getFindProjectOrdersQueryKey, getFindProjectOrdersQueryOptions, useFindProjectOrders } =
  read()('findProjectOrders', '/fixed-order-search/v2/orders/project');
