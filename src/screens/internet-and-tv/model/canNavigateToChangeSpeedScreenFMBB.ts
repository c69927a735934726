import type { FixedProduct } from '@/api-client/services/fixed-subscription-v2/types';
import { remoteList } from '@/core/remote-config/remoteConfig';

/** Some antennas of fixed mobile broadband can't carry a higher speed; those who have one change it on the web. */
export function canNavigateToChangeSpeedScreenFMBB(
  products: readonly Pick<FixedProduct, 'productId'>[] | undefined,
): boolean {
  const slowEquipment = remoteList('tbbLowSpeedEquipments');
  return !products?.some(({ productId }) => slowEquipment.includes(String(productId)));
}
