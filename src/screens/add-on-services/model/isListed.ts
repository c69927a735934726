import { remoteList } from '@/core/remote-config/remoteConfig';

/** Fees and the like belong to what a subscription has, but the operator keeps them out of its lists. */
export const isListed = ({ productId }: { productId: number }): boolean =>
  !remoteList('ProductsExcludedFromInventory').includes(String(productId));
