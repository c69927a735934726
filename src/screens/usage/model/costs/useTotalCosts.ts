import type { UnbilledUsageRecord } from '@/api-client/services/mobile-usage/types';
import { joinReads, type Reading } from '@/screens/shared/reading/queryState';
import type { InventoryCosts } from './calculateInventoryCosts';
import { calculateTelephonyAndCost, findCurrentRecords, sumOf } from './calculateTelephonyAndCost';
import type { RecurringAndOtherModel } from './recurringAndOtherModel';
import { useInventoryCosts } from './useInventoryCosts';
import { useUnbilledMonthly } from './useUnbilledMonthly';
import { useUsageRecurringAndOtherScreenData } from './useUsageRecurringAndOtherScreenData';

/** What this month's use of a subscription costs, in kroner. */
export interface TrafficCosts {
  /** Data in Norway and the EU. */
  homeData: number;
  /** Data, calls and messages outside the EU. */
  abroadData: number;
  /** Calls and messages in Norway and the EU. */
  telephony: number;
}

export interface TotalCosts extends TrafficCosts {
  fixed: number;
  price: number;
}

export function calculateTrafficCosts(
  records: UnbilledUsageRecord[],
  { homeDataTotalCost, roamingDataTotalCost }: InventoryCosts,
): TrafficCosts {
  const sumData = (isRoaming: boolean) =>
    sumOf(
      findCurrentRecords(records, isRoaming).filter(({ type }) => type === 'DATA'),
      'amount',
    );
  return {
    homeData: sumData(false) + homeDataTotalCost,
    abroadData: calculateTelephonyAndCost(records, true).totalPrice + sumData(true) + roamingDataTotalCost,
    telephony: calculateTelephonyAndCost(records, false).totalPrice,
  };
}

export const useTrafficCosts = (msisdn: string): Reading<TrafficCosts> =>
  joinReads([useUnbilledMonthly(msisdn), useInventoryCosts(msisdn)], calculateTrafficCosts);

export const totalCostModel = (
  traffic: Reading<TrafficCosts>,
  fixedCosts: Reading<RecurringAndOtherModel>,
): Reading<TotalCosts> =>
  joinReads([traffic, fixedCosts], (costs, { totalPrice: fixed }) => ({
    ...costs,
    fixed,
    price: costs.homeData + costs.abroadData + costs.telephony + fixed,
  }));

export const useTotalCosts = (msisdn: string) =>
  totalCostModel(useTrafficCosts(msisdn), useUsageRecurringAndOtherScreenData(msisdn));
