import type { IdTheftInsurance } from '@/api-client/services/agreements/types';
import { on } from '../api/on';
import { findSecurityOffer } from '../catalogue/securityOffers';
import type { PersonData } from '../people/PersonData';

/** A fraud insurance that isn't part of a package is listed here too. */
function findFraudInsurance({ securityProducts }: PersonData): IdTheftInsurance | undefined {
  const held = securityProducts.find(({ subscribedOffers }) => !subscribedOffers?.length);
  const offer = held && findSecurityOffer(held.productOfferId);
  return (
    offer && {
      id: offer.id,
      name: offer.name,
      status: held.subscriptionProduct.pendingOrder ? 'ORDERING' : 'SUBSCRIBING',
      texts: [{ type: 'ONE_LINE_DESCRIPTION', value: offer.about }],
    }
  );
}

on('getAgreements', ({ customer }) => {
  const idTheftInsurance = findFraudInsurance(customer);
  return { inventory: { ...customer.agreements, ...(idTheftInsurance && { idTheftInsurance }) } };
});
