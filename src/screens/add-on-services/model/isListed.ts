import { remoteList } from '@/core/remote-config/remoteConfig';

/** The inventory also holds fees and the like, which the operator keeps out of lists. */
export const isListed = ({ productId }: { productId: number }): boolean =>
  !remoteList('ProductsExcludedFromInventory').includes(String(productId));
