// Imported one by one, since the front page needs this file and would otherwise load all of `date-fns`.
import { isLastDayOfMonth } from 'date-fns/isLastDayOfMonth';
import { isSameMonth } from 'date-fns/isSameMonth';
import { subMonths } from 'date-fns/subMonths';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import type { UsageCounterCounterType } from '@/api-client/value-sets';
import { getCurrentDate, isDatePassed } from '@/core/dates';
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

/** Whether a counter is for data in Norway and the EU: only the rest of the world is "ROAMING". */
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

const sum = (counters: UsageCounter[], field: keyof DataUsage) =>
  counters.reduce((total, counter) => total + readCounter(counter)[field], 0);

const findIncludedData = ({ included = [] }: Plan) =>
  included.find(({ trafficType }) => trafficType === 'DATA');

export const hasUnlimitedData = (plan: Plan = {}) =>
  plan.dataQuotaType === 'SPEED' || findIncludedData(plan)?.quotaType === 'UNLIMITED';

/** The data that a plan includes, in bytes: `undefined` without a limit. Prepaid data is there only once it is paid for. */
function getIncludedQuota(plan: Plan): number | undefined {
  if (plan.isPrepaid) return 0;
  const { value, unit } = findIncludedData(plan) ?? {};
  return hasUnlimitedData(plan) ? undefined : toBytes(value, unit);
}

/** Whether the data is what was left over last month. */
export function isTransferedFromLastMonth(counter: UsageCounter): boolean {
  const { validFrom, validTo, counterType, isAutomaticallyRenewable, products } = counter;
  const today = getCurrentDate();
  if (!validFrom || !isSameMonth(validFrom, subMonths(today, 1))) return false;
  if (!validTo || !isSameMonth(validTo, today) || !isLastDayOfMonth(validTo)) return false;
  return counterType === 'EXTRA'
    ? products?.length === 1
    : counterType === 'INCLUDED_IN_SUBSCRIPTION' && isAutomaticallyRenewable === false;
}

const typesOnTop: UsageCounterCounterType[] = ['EXTRA', 'FAMILY_BONUS', 'DATA_RELOAD', 'DATA_ROLLOVER'];

/** Packages, bonuses and what last month left over come on top of the plan's own data, and say nothing of it. */
const isOnTop = (counter: UsageCounter) =>
  typesOnTop.includes(counter.counterType) || isTransferedFromLastMonth(counter);

/** Whether a counter is for the plan's own data of this month. */
const isOfPlan = (counter: UsageCounter) =>
  counter.counterType === 'INCLUDED_IN_SUBSCRIPTION' && !isOnTop(counter) && !isExpired(counter);

/**
 * Whether only the plan tells how much data for Norway and the EU it includes: it may have no counter before a month's
 * first use, or one that names only the use.
 */
export function lackHomeQuota(counters: UsageCounter[]): boolean {
  const home = counters.filter(isHomeData);
  const ofPlan = home.filter(isOfPlan);
  if (ofPlan.length) return ofPlan.every(({ usage }) => usage?.assigned === undefined);
  // Data that is charged as it is used, or shared with others, takes the place of the plan's own.
  return home.every((counter) => isOnTop(counter) || isExpired(counter));
}

/**
 * For data without a limit, a service may write 0 or a number so large that nobody uses it up. Any other quota stays: after
 * it, the data gets slower.
 */
function withoutUnrealQuota(counter: UsageCounter): UsageCounter {
  const { consumed, unit } = counter.usage ?? {};
  const { assigned } = readCounter(counter);
  return assigned > 0 && assigned < 10 ** 13 ? counter : { ...counter, usage: { consumed, unit } };
}

/** The counters for data in Norway and the EU. The plan stands in where its own counter or the quota in it is missing. */
export function getHomeCounters(counters: UsageCounter[], plan: Plan = {}): UsageCounter[] {
  const assigned = getIncludedQuota(plan);
  const home = counters.filter(isHomeData);
  const ofPlan = home.filter(isOfPlan);
  // A plan without a limit has no quota that could be missing, but its counter may name one that isn't real.
  if (assigned === undefined && ofPlan.length)
    return home.map((counter) => (isOfPlan(counter) ? withoutUnrealQuota(counter) : counter));
  if (assigned === 0 || !lackHomeQuota(home)) return home;
  const standIn: UsageCounter = {
    usageType: 'DATA',
    counterType: 'INCLUDED_IN_SUBSCRIPTION',
    ...ofPlan[0],
    usage: { consumed: sum(ofPlan, 'consumed'), assigned, unit: 'BYTE' },
  };
  const others = home.filter((counter) => !isOfPlan(counter));
  return [...others.filter(isExpired), standIn, ...others.filter((counter) => !isExpired(counter))];
}

/** Adds up a subscription's data for Norway and the EU: what was used abroad isn't taken off these quotas. */
export function sumHomeData(counters: UsageCounter[], plan?: Plan): DataUsage {
  const home = getHomeCounters(counters, plan);
  const current = home.filter((counter) => !isExpired(counter));
  // After everything has expired, the use still counts, but nothing is left.
  const consumed = sum(current.length ? current : home, 'consumed');
  return hasUnlimitedData(plan)
    ? { consumed, assigned: 0, left: 0 }
    : { consumed, assigned: sum(current, 'assigned'), left: sum(current, 'left') };
}
