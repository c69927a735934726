import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter, UsageCounterProduct } from '@/api-client/services/mobile-usage/types';
import { isSameId } from '@/core/isSameId';
import {
  type DataUsage,
  isExpired,
  isHomeData,
  readCounter,
  sumHomeData,
} from '@/screens/usage/model/dataAmounts';

/** What a subscription card tells of its data. */
export interface SubscriptionUsageSummary {
  subscription: string;
  homeUsage: DataUsage;
  /** `payAsYouGo` is in kroner. */
  abroadUsage: { payAsYouGo: number; dataPackage?: DataUsage };
  extraDataPackagesNational: UsageCounterProduct[];
}

const startOf = ({ validFrom }: UsageCounter) => validFrom?.getTime() ?? 0;

export function makeUsageSummary(
  subscription: MobileSubscription,
  counters: UsageCounter[],
): SubscriptionUsageSummary {
  const current = counters.filter((counter) => !isExpired(counter));
  const abroad = current.filter(
    ({ usageType, areaZoneType, validTo }) => usageType === 'DATA' && areaZoneType === 'ROAMING' && validTo,
  );
  const packages = abroad
    .filter(({ counterType }) => counterType === 'EXTRA')
    .sort((one, other) => startOf(one) - startOf(other))
    .map(readCounter);
  return {
    subscription: subscription.msisdn,
    homeUsage: sumHomeData(counters, subscription),
    abroadUsage: {
      payAsYouGo: abroad
        .filter(({ counterType }) => counterType === 'PAY_AS_YOU_GO')
        .reduce((sum, { cost }) => sum + (cost?.consumed ?? 0), 0),
      // Packages are used one after the other, and an empty one stays listed until it expires.
      dataPackage: packages.find(({ left }) => left > 0) ?? packages[0],
    },
    extraDataPackagesNational: current
      .filter(
        (counter) =>
          isHomeData(counter) &&
          (counter.counterType === 'INCLUDED_IN_SUBSCRIPTION' || counter.counterType === 'EXTRA'),
      )
      .flatMap(({ products = [] }) => products)
      .filter(
        ({ includedData = 0, productId }) =>
          includedData > 0 && !isSameId(productId, subscription.subscriptionProductId),
      ),
  };
}
