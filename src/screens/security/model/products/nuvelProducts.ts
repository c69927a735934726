import type {
  SecuritySubscription,
  SubscribedOffer,
} from '@/api-client/services/security-subscriptions/types';
import type { Preferences } from '@/core/preferences/schema';
import { remoteJsonOrDefault, remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { secondsNow } from '@/platform/clock';

/** Identity-leak monitoring, credit monitoring, VPN and fraud insurance: what a package may include. */
export type NuvelChildType = 'LUKAMO' | 'DOSSMAR' | 'VPN' | 'ZORURIR';

type IconSet = { [Type in NuvelChildType | 'package']: ProductIconName };
const fullIcons: IconSet = {
  package: 'NUVELIcon',
  LUKAMO: 'NUVELLukamoIcon',
  DOSSMAR: 'NUVELDossmarIcon',
  VPN: 'NUVELVPNIcon',
  ZORURIR: 'NUVELZovoreruvavuroruvIcon',
};
const basisIcons: IconSet = {
  package: 'NUVELBasisIcon',
  LUKAMO: 'NUVELBasisLukamoIcon',
  // This set has no picture for credit monitoring.
  DOSSMAR: 'NUVELBasisLukamoIcon',
  VPN: 'NUVELBasisWiFiIcon',
  ZORURIR: 'NUVELBasisZovoreruvavuroruvIcon',
};

const packageIds = () => [remoteNumber('nuvelProductOfferId'), remoteNumber('nuvelBasisProductOfferId')];
export const isNuvelPackage = (offerId: number | string): boolean => packageIds().includes(Number(offerId));

export const getPublicName = ({ subscriptionProduct }: SecuritySubscription): string =>
  subscriptionProduct.publicName || getString('nuvel_order_title');

/** The customer's delivered package, full or basis. */
export function getOrderedNuvelProduct(
  products: readonly SecuritySubscription[] | undefined,
): SecuritySubscription | undefined {
  return products?.find(
    ({ productOfferId, subscriptionProduct }) =>
      isNuvelPackage(productOfferId) && !subscriptionProduct.pendingOrder,
  );
}

/** A package was ordered on this device, and may not be delivered yet. */
export const isNuvelRecentlyOrdered = (orders: Preferences['recentlyOrderedInventoryIds']): boolean =>
  packageIds().some((id) => (orders[id]?.expiryTime ?? 0) > secondsNow());

/** The offers that count as each child type, in the order of the operator's record. */
const childOffers = () =>
  Object.entries(remoteJsonOrDefault('nuvelChildProductsByType') ?? {}).filter(
    (entry): entry is [string, number[]] => Array.isArray(entry[1]),
  );

export function validNuvelChildProduct(
  subscribedOffers: readonly SubscribedOffer[] | undefined,
  childType: NuvelChildType,
): SubscribedOffer | undefined {
  const offers = childOffers().find(([type]) => type === childType)?.[1];
  return subscribedOffers?.find(({ productOfferId }) => offers?.includes(productOfferId));
}

const isChildType = (type: string | undefined): type is NuvelChildType =>
  type !== undefined && type !== 'package' && Object.hasOwn(fullIcons, type);

/** The icon of a security product or, with a child offer, of that part of a package. */
export function getNuvelProductIconById(offerId: number | undefined, childOfferId?: number): ProductIconName {
  const type =
    childOfferId === undefined
      ? undefined
      : childOffers().find(([, offers]) => offers.includes(childOfferId))?.[0];
  const part = isChildType(type) ? type : 'package';
  switch (offerId) {
    case remoteNumber('nuvelProductOfferId'):
      return fullIcons[part];
    case remoteNumber('nuvelBasisProductOfferId'):
      return basisIcons[part];
    case remoteNumber('ZovoreruvavuroruvProductOfferId'):
      return 'ZovoreruvavuroruvIndividIcon';
    case remoteNumber('ZovoreruvavuroruvHusstandProductOfferId'):
      return 'ZovoreruvavuroruvHusstandIcon';
    default:
      return 'NUVELIcon';
  }
}
