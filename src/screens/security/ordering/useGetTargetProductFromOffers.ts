import { useGetConsumerProducts, useGetProductOffers } from '@/api-client';
import type {
  SecurityDiscount,
  SecurityOffers,
  SecurityProductOffer,
} from '@/api-client/services/security-subscriptions/types';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { failureWithoutData } from '@/screens/shared/reading/queryState';

const findOffer = ({ offersAsUser = [] }: SecurityOffers, id: number): SecurityProductOffer | undefined =>
  offersAsUser.flatMap(({ products = [] }) => products).find(({ productOfferId }) => productOfferId === id);

/** The offer, among those for a new subscription or for a change of the given one. */
export function useGetTargetProductFromOffers(productOfferId: number, subscriptionId?: string | number) {
  const forNew = useGetConsumerProducts(undefined, { query: { enabled: !subscriptionId } });
  const forChange = useGetProductOffers(subscriptionId);
  const offers = subscriptionId ? forChange : forNew;
  // After an order has replaced the subscription, the service has no offers for it, but the old ones are still in the
  // cache.
  const isGone = isNotFound(offers.error);
  return {
    offers,
    targetProduct: offers.data && !isGone ? findOffer(offers.data, productOfferId) : undefined,
    error: isGone ? offers.error : failureWithoutData(offers),
  };
}

/** The first discount on the monthly price. */
export const getCampaign = (offer: SecurityProductOffer | undefined): SecurityDiscount | undefined =>
  offer?.discounts?.find(({ discountedPrices = [] }) =>
    discountedPrices.some(({ priceType }) => priceType === 'MONTHLY_DISCOUNTED_PRICE'),
  );
