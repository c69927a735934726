import type { AlternativeProduct, AlternativeProducts } from '@/api-client/services/fixed-consumer/types';
import { getPriceFromFixedConsumer } from '@/core/prices';

const last = 999;

/** All products, sorted by family, then by their own sort order. */
export const listProducts = ({ productFamilies }: AlternativeProducts): AlternativeProduct[] =>
  [...productFamilies]
    // Families without a sort order come last.
    .sort((one, other) => (one.sortOrder || last) - (other.sortOrder || last))
    .flatMap(({ products }) =>
      [...products].sort((one, other) => (one.sortOrder ?? last) - (other.sortOrder ?? last)),
    );

/** Missing where the service doesn't tell it. */
export function getMonthlyPrice(product: AlternativeProduct): number | undefined {
  const { monthlyCampaign, monthlyEffectivePrice } = getPriceFromFixedConsumer(product);
  const hasListPrice = product.listPrices?.some(({ priceType }) => priceType === 'MONTHLY_LIST_PRICE');
  return monthlyCampaign || hasListPrice ? monthlyEffectivePrice : undefined;
}
