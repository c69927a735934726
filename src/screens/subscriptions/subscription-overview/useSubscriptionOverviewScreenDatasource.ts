import {
  getGetAgreementQueryOptions,
  useGetAllProducts,
  useGetMobileSubscription,
  useGetPrepaidBalance,
  useGetPrices,
  useGetRoamingStatus,
  useGetSubscriptionProductsTheUserCanChangeTo,
  useGetTrafficCountersWithBothUsageAndCost,
  useGetUnbilledUsagePrSimCard,
  useGetUserIds,
} from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { isMissing } from '@/screens/shared/reading/failureOf';
import { failureWithoutData, type Reading, refetchOnce } from '@/screens/shared/reading/queryState';
import { useTotalCosts } from '@/screens/usage/model/costs/useTotalCosts';

/** The packages that an employee pays for, also those that are cancelled but last for some more days. */
function useGetPrivatePayAgreements(msisdn: string, { inventory = [] }: MobileProducts = {}) {
  const family = inventory.find(({ productFamilyTag }) => productFamilyTag === 'DATA_PRIVATE_PAY');
  const reads = useReads(
    (family?.products ?? []).map(({ productId }) =>
      getGetAgreementQueryOptions({ msisdn, productOfferId: productId }),
    ),
  );
  return {
    agreements: reads.flatMap(({ data }) => data ?? []),
    // A package may have come without an agreement.
    reads: reads.filter(({ error }) => !isMissing(error)),
  };
}

/** All that the overview of a subscription tells. */
export function useSubscriptionOverviewScreenDatasource(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const { isPrepaid, isCorporate, subscriptionType, hybrid, roles } = subscription.data ?? {};
  // The alternatives are read only for customers who can change the plan, as the service may refuse others.
  const hasAlternatives =
    hybrid?.isTransferable === true || (subscriptionType === 'MBB' && roles?.includes('OWNER'));

  const balance = useGetPrepaidBalance(isPrepaid ? endUserId : undefined);
  const alternatives = useGetSubscriptionProductsTheUserCanChangeTo(hasAlternatives ? endUserId : undefined);
  const counters = useGetTrafficCountersWithBothUsageAndCost(endUserId);
  const prices = useGetPrices(endUserId);
  const products = useGetAllProducts(endUserId);
  const roaming = useGetRoamingStatus(endUserId);
  const usageBySim = useGetUnbilledUsagePrSimCard(endUserId);
  const users = useGetUserIds(endUserId);
  const costs = useTotalCosts(msisdn);
  const { agreements, reads: agreementReads } = useGetPrivatePayAgreements(msisdn, products.data);

  const reads: Reading<unknown>[] = [
    subscription,
    counters,
    products,
    roaming,
    usageBySim,
    users,
    costs,
    ...(isPrepaid ? [balance] : []),
    ...(hasAlternatives ? [alternatives] : []),
    // An employer's prices aren't shown, and may be refused.
    ...(isCorporate ? [] : [prices]),
    ...agreementReads,
  ];
  return {
    msisdn,
    subscription,
    balance,
    alternatives,
    counters,
    prices,
    products,
    roaming,
    usageBySim,
    users,
    costs,
    agreements,
    /** Whether it is known what the subscription can become. */
    arePlansKnown: !hasAlternatives || alternatives.data !== undefined,
    // Until the subscription is known, a refusal may be one that is expected.
    error: (subscription.data ? reads : [subscription]).map(failureWithoutData).find(Boolean),
    refetch: () => Promise.all(reads.map(refetchOnce)),
  };
}

export type SubscriptionOverview = ReturnType<typeof useSubscriptionOverviewScreenDatasource>;
