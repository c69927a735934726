import {
  useGetAllProducts,
  useGetCostPrMonth,
  useGetTrafficCountersWithBothUsageAndCost,
} from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { createProducts } from '@/screens/add-on-services/model/createProducts';
import type { ServiceFamily } from '@/screens/add-on-services/model/Service';
import { joinReads } from '@/screens/shared/reading/queryState';
import { calculateInventoryCosts } from './calculateInventoryCosts';

/** The extras that a subscription has or can order. `select` takes what the caller needs. */
export function useProductsSelector<Selected>(
  msisdn: string,
  select: (families: ServiceFamily[]) => Selected,
) {
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  return joinReads([products], (data) => createProducts(data, msisdn, select));
}

export const allFamilies = (families: ServiceFamily[]) => families;

export function useInventoryCosts(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const families = useProductsSelector(msisdn, allFamilies);
  const counters = useGetTrafficCountersWithBothUsageAndCost(endUserId);
  const costs = useGetCostPrMonth(endUserId);
  return joinReads([families, counters, costs], calculateInventoryCosts);
}
