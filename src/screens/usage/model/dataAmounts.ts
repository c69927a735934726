import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { isDatePassed } from '@/core/dates';
import { formatBytesAutoDecimals, normalizeUsageValue, selectBytesDisplayUnit } from '@/core/format/numbers';

/** In bytes. */
export interface DataUsage {
  /** Includes data that no quota covers, which is charged separately. */
  consumed: number;
  /** The quota: 0 for data without a limit, or that is paid for as it is used. */
  assigned: number;
  /** What is left of the quota. */
  left: number;
}

type Plan = Pick<MobileSubscription, 'included' | 'dataQuotaType' | 'isPrepaid'>;

const toBytes = (value = 0, unit = 'BYTE') => normalizeUsageValue(value, unit).value;

/** "512 MB" or "1,5 GB". */
export const formatBytes = (bytes: number) => formatBytesAutoDecimals(bytes, selectBytesDisplayUnit(bytes));

/** Whether a counter is for data in Norway and the EU. */
export const isHomeData = ({ usageType, areaZoneType }: UsageCounter) =>
  usageType === 'DATA' && areaZoneType !== 'ROAMING';

export const isExpired = ({ validTo }: UsageCounter) => validTo !== undefined && isDatePassed(validTo);

export function readCounter(counter: UsageCounter): DataUsage {
  const { usage = {} } = counter;
  const consumed = toBytes(usage.consumed, usage.unit);
  const assigned = toBytes(usage.assigned, usage.unit);
  const unused =
    usage.balance === undefined ? Math.max(assigned - consumed, 0) : toBytes(usage.balance, usage.unit);
  return { consumed, assigned, left: isExpired(counter) ? 0 : unused };
}

const findIncludedData = ({ included = [] }: Plan) =>
  included.find(({ trafficType }) => trafficType === 'DATA');

export const hasUnlimitedData = (plan: Plan = {}) =>
  plan.dataQuotaType === 'SPEED' || findIncludedData(plan)?.quotaType === 'UNLIMITED';

/** The data that comes with a plan, in bytes. Prepaid data is there only once it is paid for. */
function getIncludedQuota(plan: Plan): number {
  const { value, unit } = findIncludedData(plan) ?? {};
  return plan.isPrepaid || hasUnlimitedData(plan) ? 0 : toBytes(value, unit);
}

const isOfPlan = ({ counterType }: UsageCounter) => counterType === 'INCLUDED_IN_SUBSCRIPTION';
/** It comes on top of the plan, and says nothing of it. */
const isPackage = ({ counterType }: UsageCounter) => counterType === 'EXTRA';

/**
 * Whether only the plan tells how much data for Norway and the EU is included. Its own counter may tell no more than the
 * use.
 */
export function lackHomeQuota(counters: UsageCounter[]): boolean {
  const current = counters.filter(
    (counter) => isHomeData(counter) && !isExpired(counter) && !isPackage(counter),
  );
  const ofPlan = current.filter(isOfPlan);
  return ofPlan.length ? ofPlan.every(({ usage }) => usage?.assigned === undefined) : !current.length;
}

/**
 * The counters for data in Norway and the EU. The plan itself stands in where they lack its quota, and where there are
 * none, as before a month's first use.
 */
export function getHomeCounters(counters: UsageCounter[], plan: Plan = {}): UsageCounter[] {
  const home = counters.filter(isHomeData);
  const current = home.filter((counter) => !isExpired(counter));
  if (current.every(isPackage) && hasUnlimitedData(plan) && !plan.isPrepaid)
    return [
      ...home.filter(isExpired),
      { usageType: 'DATA', counterType: 'INCLUDED_IN_SUBSCRIPTION' },
      ...current,
    ];
  const assigned = getIncludedQuota(plan);
  if (!assigned || !lackHomeQuota(counters)) return home;
  const used = current.filter(isOfPlan);
  const consumed = used.reduce((sum, counter) => sum + readCounter(counter).consumed, 0);
  const ofPlan: UsageCounter = {
    usageType: 'DATA',
    counterType: 'INCLUDED_IN_SUBSCRIPTION',
    ...used[0],
    usage: { consumed, assigned, unit: 'BYTE' },
  };
  return [...home.filter(isExpired), ofPlan, ...current.filter((counter) => !isOfPlan(counter))];
}

/** Adds up a subscription's data for Norway and the EU: what was used abroad isn't taken off these quotas. */
export function sumHomeData(counters: UsageCounter[], plan?: Plan): DataUsage {
  const home = getHomeCounters(counters, plan);
  const current = home.filter((counter) => !isExpired(counter));
  const total = (field: keyof DataUsage, from = current) =>
    from.reduce((sum, counter) => sum + readCounter(counter)[field], 0);
  // Once all has expired, its use is still told, but nothing is left.
  const consumed = total('consumed', current.length ? current : home);
  return hasUnlimitedData(plan)
    ? { consumed, assigned: 0, left: 0 }
    : { consumed, assigned: total('assigned'), left: total('left') };
}
