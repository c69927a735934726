import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getProductBundlesForNewSubscription_1, getGetProductBundlesForNewSubscription1QueryKey, getGetProductBundlesForNewSubscription1QueryOptions, useGetProductBundlesForNewSubscription1 } =
  read()('getProductBundlesForNewSubscription_1', '/fixed-consumer/v1/fs/address/bundles/{p1}?');
export const { getAddonsForNewSubscription_2, getGetAddonsForNewSubscription2QueryKey, getGetAddonsForNewSubscription2QueryOptions, useGetAddonsForNewSubscription2 } =
  read()('getAddonsForNewSubscription_2', '/fixed-consumer/v1/fs/address/subscriptions/{p1}/addons/{p2}?');
export const { fsSubmitNewOrder, getFsSubmitNewOrderMutationOptions, useFsSubmitNewOrder } =
  write()('POST', 'fsSubmitNewOrder', '/fixed-consumer/v1/fs/order', 'json');
