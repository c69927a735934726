import { read } from '../../scheme/read';

export const { findWorkOrder, getFindWorkOrderQueryKey, getFindWorkOrderQueryOptions, useFindWorkOrder } =
  read()('findWorkOrder', '/fixed-order-search/v2/orders/{p1}/work-order');
