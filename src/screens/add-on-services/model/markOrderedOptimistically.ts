import type { QueryClient } from '@tanstack/react-query';
import { getGetAllProductsQueryKey } from '@/api-client';
import type {
  InventoryOrder,
  MobileProduct,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getCurrentDate } from '@/core/dates';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { findActiveOrders } from './findAddOn';

/**
 * An order has the price and the date of the product. Until the service lists it, they are the offer's price and today.
 */
function makeOrder(product: MobileProduct, change: InventoryOrder): InventoryOrder {
  const offer = product.orderableInstances?.find(({ index }) => index === 1);
  return { prices: offer?.prices, validFrom: getCurrentDate(), ...product.orders?.[0], ...change };
}

interface Ordered {
  /** What the subscription had of the product when it was ordered: some can be had several times. */
  owned?: MobileProduct;
  replacedFamilyIds?: readonly number[];
}

/**
 * Optimistic update: lists an ordered product as on its way until the service does. It replaces all others of
 * `replacedFamilyIds`, which can then be ordered again.
 */
export function markOrderedOptimistically(
  client: QueryClient,
  msisdn: string,
  productId: number,
  { owned, replacedFamilyIds = [] }: Ordered = {},
): void {
  const isOrdered = (product: MobileProduct) => product.productId === productId;
  const isReplaced = ({ productFamilyId }: ProductFamily) => replacedFamilyIds.includes(productFamilyId);
  updateOptimistically(client, getGetAllProductsQueryKey(getPrefixForMsisdn(msisdn)), (answer) => {
    const { inventory = [], offers = [] } = answer;
    const known = findActiveOrders(inventory.flatMap(({ products = [] }) => products).find(isOrdered));
    // What it had may have ended since then. An order that the service has yet to list has no id.
    const isLeft = ({ inventoryProductId: id }: InventoryOrder) =>
      !id || known.some(({ inventoryProductId }) => inventoryProductId === id);
    const isTold = known.length > findActiveOrders(owned).filter(isLeft).length;
    // The offer goes first, as it has the price.
    const family = [...offers, ...inventory].find(({ products }) => products?.some(isOrdered));
    const ordered = family?.products?.find(isOrdered);
    if (isTold || !family || !ordered) return answer;
    const isChanged = (one: ProductFamily) =>
      isReplaced(one) || one.productFamilyId === family.productFamilyId;
    const others = inventory
      .filter(isChanged)
      .flatMap((one) =>
        (one.products ?? [])
          .filter((product) => !isOrdered(product))
          .map((product) =>
            isReplaced(one)
              ? { ...product, orders: [makeOrder(product, { status: 'REMOVE_CANCEL' })] }
              : product,
          ),
      );
    const orders = [...known, makeOrder(ordered, { status: 'NEW_OPEN', isUnlisted: true })];
    return {
      ...answer,
      offers: ordered.isMultipleInstancesAllowed
        ? offers
        : offers.map((one) => ({
            ...one,
            products: one.products?.filter((product) => !isOrdered(product)),
          })),
      inventory: [
        ...inventory.filter((one) => !isChanged(one)),
        { ...family, products: [{ ...ordered, orders }, ...others] },
      ],
    };
  });
}
