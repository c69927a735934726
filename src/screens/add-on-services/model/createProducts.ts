import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';
import type { Service, ServiceActionType, ServiceFamily } from './Service';
import { isFreeProduct } from './servicePrices';
import { transformProductsToServices } from './transformProductsToServices';

/** Merges owned and offered products by family, the owned ones first. */
function union(inventory: ServiceFamily[], offers: ServiceFamily[]): ServiceFamily[] {
  const families = [...inventory];
  for (const offered of offers) {
    const position = families.findIndex(({ id }) => id === offered.id);
    const family = families[position];
    if (family) families[position] = { ...family, data: [...family.data, ...offered.data] };
    else families.push(offered);
  }
  return families;
}

/** For lists of services; a service's own page uses `getProductActionType`. */
function getActionType(service: Service): ServiceActionType {
  const { isInventory, isCancellable, familyCategory } = service;
  const canSwitch = isInventory ? isCancellable === true : familyCategory === 'SETTINGS';
  return canSwitch && isFreeProduct(service) ? 'TOGGLE' : 'BUTTON';
}

/** Mutually exclusive products become one entry: the owned product, with the others as its radio group. */
function withActionTypes({ data, isToggleable, isMutuallyExclusive }: ServiceFamily): Service[] {
  const owned = isToggleable && isMutuallyExclusive ? data.find(({ isInventory }) => isInventory) : undefined;
  if (!owned) return data.map((service) => ({ ...service, actionType: getActionType(service) }));
  const radioGroup = data.filter(({ productId }) => productId !== owned.productId);
  return [{ ...owned, actionType: 'RADIO_BUTTON', radioGroup }];
}

const compareServices = (a: Service, b: Service) =>
  bySortOrder(a, b) || Number(a.isInventory) - Number(b.isInventory) || a.name.localeCompare(b.name);

/** Families with the same sort order are sorted by name in descending order, unlike services. */
const compareFamilies = (a: ServiceFamily, b: ServiceFamily) =>
  bySortOrder(a, b) || Number(a.name < b.name) - Number(a.name > b.name);

/** The extras that a subscription has or can order, as lists show them. `select` takes what the caller needs. */
export function createProducts<Selected>(
  products: MobileProducts,
  msisdn: string,
  select: (families: ServiceFamily[]) => Selected,
): Selected {
  const { inventory, offers } = transformProductsToServices(products, msisdn);
  const families = union(inventory, offers).map((family) => ({
    ...family,
    data: withActionTypes(family).sort(compareServices),
  }));
  return select(families.sort(compareFamilies));
}

/** The first of these products that the subscription has. */
export const getInventoryServiceFromServiceFamilies = (
  families: readonly ServiceFamily[],
  productIds: readonly string[],
): Service | undefined =>
  families
    .flatMap(({ data }) => data)
    .find(({ isInventory, productId }) => isInventory && productIds.includes(String(productId)));
