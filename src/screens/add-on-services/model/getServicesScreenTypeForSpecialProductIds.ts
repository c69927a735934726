import { remoteList, remoteText } from '@/core/remote-config/remoteConfig';

/** Names the screen of products that have one of their own. */
export function getServicesScreenTypeForSpecialProductIds(
  productId: unknown,
): 'RadiroduzDetailsScreen' | undefined {
  const special = [...remoteList('RadirOduzProductIds'), remoteText('RadirOduzBasisProductId')];
  return special.includes(String(productId)) ? 'RadiroduzDetailsScreen' : undefined;
}
