import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter, UsageCounterProduct } from '@/api-client/services/mobile-usage/types';
import { normalizeUsageValue } from '@/core/format/numbers';

/** What a subscription card tells of its data; amounts are in bytes. */
export interface SubscriptionUsageSummary {
  subscription: string;
  /** Without a quota at home only `consumed` is known. */
  homeUsage: { consumed: number; assigned?: number; balance?: number; unit: 'BYTE' };
  /** `payAsYouGo` is in kroner. */
  abroadUsage: { payAsYouGo: number; dataPackage?: UsageCounter };
  extraDataPackagesNational: UsageCounterProduct[];
}

export const toBytes = (value = 0, unit = 'BYTE') => normalizeUsageValue(value, unit).value;

const sum = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  items.reduce((total, item) => total + (amountOf(item) ?? 0), 0);

function sumHomeUsage(counters: UsageCounter[]): SubscriptionUsageSummary['homeUsage'] {
  const total = (field: 'consumed' | 'assigned' | 'balance') =>
    sum(counters, ({ usage }) => toBytes(usage?.[field], usage?.unit));
  const quota = counters.length > 0 && { assigned: total('assigned'), balance: total('balance') };
  return { consumed: total('consumed'), ...quota, unit: 'BYTE' };
}

const startOf = ({ validFrom }: UsageCounter) => validFrom?.getTime() ?? 0;

export function makeUsageSummary(
  { msisdn, subscriptionProductId }: Pick<MobileSubscription, 'msisdn' | 'subscriptionProductId'>,
  counters: UsageCounter[],
  now: number,
): SubscriptionUsageSummary {
  const data = counters.filter(({ usageType }) => usageType === 'DATA');
  const home = data.filter(({ areaZoneType }) => areaZoneType === 'NATIONAL');
  const abroad = data.filter(
    ({ areaZoneType, validTo }) => areaZoneType === 'ROAMING' && validTo && validTo.getTime() > now,
  );
  const [dataPackage] = abroad
    .filter(({ counterType }) => counterType === 'EXTRA')
    .sort((one, other) => startOf(one) - startOf(other));
  return {
    subscription: msisdn,
    homeUsage: sumHomeUsage(home),
    abroadUsage: {
      payAsYouGo: sum(
        abroad.filter(({ counterType }) => counterType === 'PAY_AS_YOU_GO'),
        ({ cost }) => cost?.consumed,
      ),
      dataPackage,
    },
    extraDataPackagesNational: home
      .filter(({ counterType }) => counterType === 'INCLUDED_IN_SUBSCRIPTION' || counterType === 'EXTRA')
      .flatMap(({ products = [] }) => products)
      .filter(({ includedData = 0, productId }) => includedData > 0 && productId !== subscriptionProductId),
  };
}
