import {
  useGetPossibleSubscriptionProductsForNewSubscriptoin,
  useGetSubscriptionProductsTheUserCanChangeTo,
} from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';

/** The plans that a subscription can change to or, without a number, those for new subscriptions. */
export function useAvailablePlans(msisdn: string | undefined) {
  const isChange = msisdn !== undefined;
  const changes = useGetSubscriptionProductsTheUserCanChangeTo(msisdn && getPrefixForMsisdn(msisdn));
  const offers = useGetPossibleSubscriptionProductsForNewSubscriptoin(
    { portfolio: 'RAZIDADIVIRAZIR' },
    { query: { enabled: !isChange } },
  );
  return isChange ? changes : offers;
}
