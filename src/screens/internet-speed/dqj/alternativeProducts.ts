import type { AlternativeProduct, AlternativeProducts } from '@/api-client/services/fixed-consumer/types';
import { getPriceFromFixedConsumer } from '@/core/prices';

const last = 999;

/** All products, sorted by family, then by their own sort order. What has none comes last. */
export const listProducts = ({ productFamilies }: AlternativeProducts): AlternativeProduct[] =>
  [...productFamilies]
    // The service also writes 0 for a family without one.
    .sort((one, other) => (one.sortOrder || last) - (other.sortOrder || last))
    .flatMap(({ products = [] }) =>
      [...products].sort((one, other) => (one.sortOrder ?? last) - (other.sortOrder ?? last)),
    );

export function getMonthlyPrices(product: AlternativeProduct) {
  const { monthlyCampaign, monthlyEffectivePrice, monthlyListPrice } = getPriceFromFixedConsumer(product);
  const hasListPrice = product.listPrices?.some(({ priceType }) => priceType === 'MONTHLY_LIST_PRICE');
  return {
    /** Missing where the service doesn't give it. */
    price: monthlyCampaign || hasListPrice ? monthlyEffectivePrice : undefined,
    /** What is paid after a campaign. */
    ordinaryPrice: hasListPrice ? monthlyListPrice : undefined,
    campaignEnd: monthlyCampaign?.effectiveUntilDate,
  };
}
