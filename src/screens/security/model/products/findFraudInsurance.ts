import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { remoteNumber } from '@/core/remote-config/remoteConfig';

/** A delivered fraud insurance by itself, not as a part of a package. */
export function findFraudInsurance(products: readonly SecuritySubscription[]) {
  const insurances = [
    remoteNumber('ZovoreruvavuroruvProductOfferId'),
    remoteNumber('ZovoreruvavuroruvHusstandProductOfferId'),
  ];
  return products.find(
    ({ productOfferId, subscriptionProduct }) =>
      !subscriptionProduct.pendingOrder && insurances.includes(Number(productOfferId)),
  );
}
