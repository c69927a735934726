import { getPriceFromMobileProduct } from '@/core/prices';
import type { Service, ServiceFamily } from '@/screens/add-on-services/model/Service';
import { getFormattedServicePrice } from '@/screens/add-on-services/model/servicePrices';
import type { SecurityProductEntry } from './securityServicesParser';

export interface ServiceLine {
  name: string;
  status: 'included' | 'extra';
  /** Missing where there is none to show. */
  price?: string;
}

function priceOf(service: Service | undefined): string | undefined {
  const { monthlyEffectivePrice, oneTimeEffectivePrice } = getPriceFromMobileProduct(service?.prices);
  const price = monthlyEffectivePrice ?? oneTimeEffectivePrice;
  if (!service || !price?.value) return undefined;
  const { businessPricesAreHidden } = service;
  return getFormattedServicePrice({ price, businessPricesAreHidden }) || undefined;
}

const makeLine = (name: string, isIncluded: boolean, paid: Service | undefined): ServiceLine =>
  isIncluded ? { name, status: 'included' } : { name, status: 'extra', price: priceOf(paid) };

/** Which of the operator's security products a subscription has; their order is that of the operator's list. */
export function getIncludedAndExtraServices(
  entries: Pick<SecurityProductEntry, 'productId' | 'familyId'>[],
  inventory: ServiceFamily[],
): ServiceLine[] {
  const services = inventory.flatMap(({ data }) => data);
  return entries.flatMap(({ productId, familyId }) => {
    const service = services.find((candidate) => candidate.productId === productId);
    if (service)
      return service.isInventory ? makeLine(service.name, !!service.includedInSubscription, service) : [];
    const family = inventory.find(({ id }) => id === familyId);
    if (!family) return [];
    const isIncluded = family.data.some(({ includedInSubscription }) => includedInSubscription);
    const paid = family.data.find((one) => !one.includedInSubscription && one.prices?.length);
    return makeLine(family.name, isIncluded, paid);
  });
}
