import type { InventoryCost } from '@/api-client/services/mobile-product/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { IsValidOrInCurrentMonth } from '@/core/dates';
import { getMainPrice } from '@/core/prices';
import type { ServiceFamily } from '@/screens/add-on-services/model/Service';

/** What a subscription's products cost this month, by what they are for. Totals are in kroner. */
export interface InventoryCosts {
  homeDataCosts: InventoryCost[];
  roamingDataCosts: InventoryCost[];
  otherCosts: InventoryCost[];
  homeDataTotalCost: number;
  roamingDataTotalCost: number;
  otherTotalCost: number;
}

/** The products that give data, as both the counters and the products themselves tell. */
function findDataProducts(families: ServiceFamily[], counters: UsageCounter[]) {
  const ids = { home: new Set<string>(), roaming: new Set<string>() };
  for (const { usageType, areaZoneType, validFrom, validTo, products = [] } of counters) {
    if (usageType !== 'DATA' || !IsValidOrInCurrentMonth({ fromDate: validFrom, toDate: validTo })) continue;
    for (const { productId } of products)
      if (productId) ids[areaZoneType === 'ROAMING' ? 'roaming' : 'home'].add(String(productId));
  }
  for (const { isDataProduct, isRoaming, productId } of families.flatMap(({ data }) => data))
    if (isDataProduct) ids[isRoaming ? 'roaming' : 'home'].add(String(productId));
  return ids;
}

export const sumPrices = (costs: InventoryCost[]) =>
  costs.reduce((sum, { prices }) => sum + getMainPrice(prices), 0);

/** Each cost counts once: as data at home, else as data abroad, else as a fixed cost. */
export function calculateInventoryCosts(
  families: ServiceFamily[],
  counters: UsageCounter[],
  costs: InventoryCost[],
): InventoryCosts {
  const { home, roaming } = findDataProducts(families, counters);
  const isHome = ({ productId = '' }: InventoryCost) => home.has(productId);
  const isRoaming = ({ productId = '' }: InventoryCost) => roaming.has(productId);
  const known = costs.filter(({ productId }) => productId);
  const homeDataCosts = known.filter(isHome);
  const others = known.filter((cost) => !isHome(cost));
  const roamingDataCosts = others.filter(isRoaming);
  const otherCosts = others.filter((cost) => !isRoaming(cost));
  return {
    homeDataCosts,
    roamingDataCosts,
    otherCosts,
    homeDataTotalCost: sumPrices(homeDataCosts),
    roamingDataTotalCost: sumPrices(roamingDataCosts),
    otherTotalCost: sumPrices(otherCosts),
  };
}
