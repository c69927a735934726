import { useGetConsumerProducts, useGetProductOffers } from '@/api-client';
import type {
  SecurityDiscount,
  SecurityOffers,
  SecurityProductOffer,
} from '@/api-client/services/security-subscriptions/types';

const findOffer = ({ offersAsUser = [] }: SecurityOffers, id: number): SecurityProductOffer | undefined =>
  offersAsUser.flatMap(({ products = [] }) => products).find(({ productOfferId }) => productOfferId === id);

/** The offer, among those for a new subscription or for a change of the given one. */
export function useGetTargetProductFromOffers(productOfferId: number, subscriptionId?: string | number) {
  const forNew = useGetConsumerProducts(undefined, { query: { enabled: !subscriptionId } });
  const forChange = useGetProductOffers(subscriptionId ?? '');
  const { data, error, isPending, refetch } = subscriptionId ? forChange : forNew;
  return { targetProduct: data && findOffer(data, productOfferId), error, isPending, refetch };
}

/** The first discount on the monthly price. */
export const getCampaign = (offer: SecurityProductOffer | undefined): SecurityDiscount | undefined =>
  offer?.discounts?.find(({ discountedPrices = [] }) =>
    discountedPrices.some(({ priceType }) => priceType === 'MONTHLY_DISCOUNTED_PRICE'),
  );
