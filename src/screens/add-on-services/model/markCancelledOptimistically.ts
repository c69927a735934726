import type { QueryClient } from '@tanstack/react-query';
import { getGetAllProductsQueryKey } from '@/api-client';
import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { isSameId } from '@/core/isSameId';

/** Optimistic update: shows a product as being cancelled until the service lists the order. */
export function markCancelledOptimistically(
  client: QueryClient,
  msisdn: string,
  inventoryProductId: string | number,
): void {
  const cancel = (product: MobileProduct): MobileProduct => ({
    ...product,
    orders: product.orders?.map((order) =>
      isSameId(order.inventoryProductId, inventoryProductId) ? { ...order, status: 'REMOVE_CANCEL' } : order,
    ),
  });
  updateOptimistically(client, getGetAllProductsQueryKey(getPrefixForMsisdn(msisdn)), (products) => ({
    ...products,
    inventory: products.inventory?.map((family) => ({ ...family, products: family.products?.map(cancel) })),
  }));
}
