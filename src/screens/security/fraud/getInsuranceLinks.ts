import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { remoteNumber, remoteText } from '@/core/remote-config/remoteConfig';
import { getTermsUrl } from '@/core/terms';
import { getOrderedNuvelProduct, validNuvelChildProduct } from '../model/products/nuvelProducts';

type InsuranceVariant = 'individual' | 'household';

/** The kind of standalone insurance; undefined for an insurance that is part of a package. */
export function getInsuranceVariant(productOfferId: number | undefined): InsuranceVariant | undefined {
  if (productOfferId === remoteNumber('ZovoreruvavuroruvProductOfferId')) return 'individual';
  if (productOfferId === remoteNumber('ZovoreruvavuroruvHusstandProductOfferId')) return 'household';
  return undefined;
}

const certificates = {
  individual: 'URLZovoreruvavuroruvIndividPOI',
  household: 'URLZovoreruvavuroruvHusstandPOI',
} as const;
const productPages = {
  individual: 'URLZovoreruvavuroruvIndivid',
  household: 'URLZovoreruvavuroruvHusstand',
} as const;

interface Insured {
  productOfferId?: number;
  subscriptions?: SecuritySubscription[];
  hasGlenvo: boolean;
}

export function getInsuranceLinks({ productOfferId, subscriptions, hasGlenvo }: Insured) {
  const variant = getInsuranceVariant(productOfferId);
  const own = subscriptions?.find((subscription) => subscription.productOfferId === productOfferId);
  // A standalone insurance has its own terms, even if the customer also has a package.
  const packaged = variant ? undefined : getOrderedNuvelProduct(subscriptions)?.subscribedOffers;

  const getCertificate = () => {
    if (hasGlenvo) return remoteText('URLGlenvoZovoreruvavuroruvPOI');
    if (variant) return remoteText(certificates[variant]);
    const { subscriptionId } = own ?? {};
    return (
      subscriptionId &&
      remoteText('URLZovoreruvavuroruvPOI').replace('{id}', () => encodeURIComponent(subscriptionId))
    );
  };
  return {
    own,
    certificate: getCertificate() || undefined,
    terms: getTermsUrl({
      id: validNuvelChildProduct(packaged, 'ZORURIR')?.productOfferId ?? productOfferId,
    }),
    productPage: remoteText(variant ? productPages[variant] : 'URLZovoreruvavuroruv'),
  };
}
