import type { IdTheftInsurance } from '@/api-client/services/agreements/types';
import { on } from '../api/on';
import { findSecurityOffer } from '../catalogue/securityOffers';

on('getAgreements', ({ customer: { agreements, securityProducts } }) => {
  // A fraud insurance that isn't part of a package is listed here too.
  const held = securityProducts.find(({ subscribedOffers }) => !subscribedOffers?.length);
  const offer = held && findSecurityOffer(held.productOfferId);
  if (!offer) return { inventory: agreements };
  const idTheftInsurance: IdTheftInsurance = {
    id: offer.id,
    name: offer.name,
    status: held.subscriptionProduct.pendingOrder ? 'ORDERING' : 'SUBSCRIBING',
    texts: [{ type: 'ONE_LINE_DESCRIPTION', value: offer.about }],
  };
  return { inventory: { ...agreements, idTheftInsurance } };
});
