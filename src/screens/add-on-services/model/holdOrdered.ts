import type { QueryClient } from '@tanstack/react-query';
import { getGetAllProductsQueryKey } from '@/api-client';
import type {
  InventoryOrder,
  MobileProduct,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { getCurrentDate } from '@/core/dates';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { holdChange } from '@/screens/shared/holdChange';
import { isActive } from './findAddOn';

/** A product has its price and date from its order. Until the service lists that, they are those of the offer and today. */
function withOrder(product: MobileProduct, change: Partial<InventoryOrder>): MobileProduct {
  const offer = product.orderableInstances?.find(({ index }) => index === 1);
  const order = { prices: offer?.prices, validFrom: getCurrentDate(), ...product.orders?.[0], ...change };
  return { ...product, orders: [order] };
}

/**
 * Shows an ordered product as on its way until the service does, in place of all others of `replacedFamilyIds`. One that
 * is being replaced can be ordered again.
 */
export function holdOrdered(
  client: QueryClient,
  msisdn: string,
  productId: number,
  replacedFamilyIds: readonly number[] = [],
): void {
  const isOrdered = (product: MobileProduct) => product.productId === productId;
  const isReplaced = ({ productFamilyId }: ProductFamily) => replacedFamilyIds.includes(productFamilyId);
  holdChange(client, getGetAllProductsQueryKey(getPrefixForMsisdn(msisdn)), (answer) => {
    const { inventory = [], offers = [] } = answer;
    const isTold = inventory.some(({ products }) =>
      products?.some((product) => isOrdered(product) && isActive(product)),
    );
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
          .map((product) => (isReplaced(one) ? withOrder(product, { status: 'REMOVE_CANCEL' }) : product)),
      );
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
        { ...family, products: [withOrder(ordered, { status: 'NEW_OPEN', isUnlisted: true }), ...others] },
      ],
    };
  });
}
