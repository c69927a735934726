import type { SecurityProductOffer } from '@/api-client/services/security-subscriptions/types';

/** What the customer would pay a month, in kroner; nothing when the offer doesn't say. */
export function getMonthlyPriceForProduct(
  offer: Pick<SecurityProductOffer, 'listPrices'> | undefined,
): number | undefined {
  const priceOf = (type: string) => offer?.listPrices?.find(({ priceType }) => priceType === type)?.price;
  return priceOf('MONTHLY_DISCOUNTED_PRICE') ?? priceOf('MONTHLY_LIST_PRICE');
}
