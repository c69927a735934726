import { read } from '../../scheme/read';

export const { fetchWorkOrder, getFetchWorkOrderQueryKey, getFetchWorkOrderQueryOptions, useFetchWorkOrder } =
  read()('fetchWorkOrder', '/fixed-order-search/v2/orders/{p1}/work-order');
