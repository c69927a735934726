import { useGetHandsets, useGetMobileSubscription, useGetPrices } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { isHiddenPrice } from '@/screens/shared/reading/failureOf';
import { failureWithoutData, joinReads, type Reading } from '@/screens/shared/reading/queryState';
import {
  paysSubscriptionFee,
  type RecurringAndOtherModel,
  recurringAndOtherModel,
} from './recurringAndOtherModel';
import { allFamilies, useInventoryCosts, useProductsSelector } from './useInventoryCosts';

/** This month's "Fixed costs": the subscription, its devices and its products. */
export function useUsageRecurringAndOtherScreenData(msisdn: string): Reading<RecurringAndOtherModel> {
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const families = useProductsSelector(msisdn, allFamilies);
  const costs = useInventoryCosts(msisdn);
  const handsets = useGetHandsets();
  const priceList = useGetPrices(endUserId);
  if (subscription.data && !paysSubscriptionFee(subscription.data)) {
    // An employer may hide its prices: a refusal is no failure here.
    return joinReads([families, costs], (families, costs) => recurringAndOtherModel({ families, costs }));
  }
  // An employer may hide the prices of a device's number too, but what the device itself costs is known.
  const fee = isHiddenPrice(priceList.error)
    ? { data: null, error: null, refetch: priceList.refetch }
    : priceList;
  const reading = joinReads(
    [subscription, families, costs, handsets, fee],
    (subscription, families, costs, handsets, priceList) =>
      recurringAndOtherModel({ families, costs }, { subscription, handsets, priceList }),
  );
  // Until it is known who pays, a refusal of the prices may be expected, and is not shown as an error.
  return subscription.data ? reading : { ...reading, error: failureWithoutData(subscription) };
}
