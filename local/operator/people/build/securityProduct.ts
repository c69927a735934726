import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { findSecurityOffer } from '../../catalogue/securityOffers';

/** A security package or an insurance, as its holder has it. */
export function makeSecurityProduct(
  offerId: number,
  subscriptionId: string | number,
  pendingOrder = false,
): SecuritySubscription {
  const offer = findSecurityOffer(offerId);
  if (!offer) throw new Error(`no security offer ${offerId}`);
  return {
    subscriptionId,
    productOfferId: offer.id,
    subscriptionProduct: {
      publicName: offer.name,
      pendingOrder,
      prices: [{ priceType: 'MONTHLY_LIST_PRICE', price: offer.monthly, productOfferId: offer.id }],
    },
    subscribedOffers: offer.children,
  };
}
