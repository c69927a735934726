import { read } from '../../scheme/read';
import type { FixedOrderSummary } from './types';

export const { findSubscriptionOrders, getFindSubscriptionOrdersQueryKey, getFindSubscriptionOrdersQueryOptions, useFindSubscriptionOrders } =
  read<FixedOrderSummary[]>()('findSubscriptionOrders', '/fixed-order-search/v2/orders', 'list');
export const { findProjectOrders, getFindProjectOrdersQueryKey, getFindProjectOrdersQueryOptions, useFindProjectOrders } =
  read()('findProjectOrders', '/fixed-order-search/v2/orders/project');
