import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter, UsageCounterProduct } from '@/api-client/services/mobile-usage/types';
import { isSameId } from '@/core/isSameId';
import { type DataUsage, isExpired, isHomeData, sumHomeData } from '@/screens/usage/model/dataAmounts';

/** What a subscription card tells of its data; amounts are in bytes. */
export interface SubscriptionUsageSummary {
  subscription: string;
  homeUsage: DataUsage;
  /** `payAsYouGo` is in kroner. */
  abroadUsage: { payAsYouGo: number; dataPackage?: UsageCounter };
  extraDataPackagesNational: UsageCounterProduct[];
}

const sum = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  items.reduce((total, item) => total + (amountOf(item) ?? 0), 0);

const startOf = ({ validFrom }: UsageCounter) => validFrom?.getTime() ?? 0;

const hasDataLeft = ({ usage: { assigned = 0, consumed = 0 } = {} }: UsageCounter) => consumed < assigned;

export function makeUsageSummary(
  { msisdn, subscriptionProductId }: Pick<MobileSubscription, 'msisdn' | 'subscriptionProductId'>,
  counters: UsageCounter[],
  now: number,
): SubscriptionUsageSummary {
  const home = counters.filter((counter) => isHomeData(counter) && !isExpired(counter));
  const abroad = counters.filter(
    ({ usageType, areaZoneType, validTo }) =>
      usageType === 'DATA' && areaZoneType === 'ROAMING' && validTo && validTo.getTime() > now,
  );
  const packages = abroad
    .filter(({ counterType }) => counterType === 'EXTRA')
    .sort((one, other) => startOf(one) - startOf(other));
  return {
    subscription: msisdn,
    homeUsage: sumHomeData(home),
    abroadUsage: {
      payAsYouGo: sum(
        abroad.filter(({ counterType }) => counterType === 'PAY_AS_YOU_GO'),
        ({ cost }) => cost?.consumed,
      ),
      // They are used up one after the other, and stay until they expire.
      dataPackage: packages.find(hasDataLeft) ?? packages[0],
    },
    extraDataPackagesNational: home
      .filter(({ counterType }) => counterType === 'INCLUDED_IN_SUBSCRIPTION' || counterType === 'EXTRA')
      .flatMap(({ products = [] }) => products)
      .filter(
        ({ includedData = 0, productId }) => includedData > 0 && !isSameId(productId, subscriptionProductId),
      ),
  };
}
