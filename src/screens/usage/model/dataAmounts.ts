import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { isDatePassed } from '@/core/dates';
import { formatBytesAutoDecimals, normalizeUsageValue, selectBytesDisplayUnit } from '@/core/format/numbers';

/** In bytes. */
export interface DataUsage {
  /** Includes data that no quota covers, which is charged separately. */
  consumed: number;
  /** The quotas that haven't expired. */
  assigned?: number;
  /** What the service says is left of them. Where it doesn't say, it is the quota less its use. */
  left?: number;
  unit: 'BYTE';
}

export const toBytes = (value = 0, unit = 'BYTE') => normalizeUsageValue(value, unit).value;

/** "512 MB" or "1,5 GB". */
export const formatBytes = (bytes: number) => formatBytesAutoDecimals(bytes, selectBytesDisplayUnit(bytes));

/** Whether a counter is for data in Norway and the EU. */
export const isHomeData = ({ usageType, areaZoneType }: UsageCounter) =>
  usageType === 'DATA' && areaZoneType !== 'ROAMING';

export const isExpired = ({ validTo }: UsageCounter) => validTo !== undefined && isDatePassed(validTo);

/** Some counters tell no more than the use. */
const hasQuota = ({ usage }: UsageCounter) => usage?.assigned !== undefined || usage?.balance !== undefined;

/** What one counter tells, as in `DataUsage`. */
export function readCounter(counter: UsageCounter) {
  const { usage = {} } = counter;
  const consumed = toBytes(usage.consumed, usage.unit);
  const assigned = toBytes(usage.assigned, usage.unit);
  const unused =
    usage.balance === undefined ? Math.max(assigned - consumed, 0) : toBytes(usage.balance, usage.unit);
  return { consumed, assigned, left: isExpired(counter) ? 0 : unused };
}

/** Adds up a subscription's data for Norway and the EU: what was used abroad isn't taken off these quotas. */
export function sumHomeData(counters: UsageCounter[]): DataUsage {
  const home = counters.filter(isHomeData);
  const valid = home.filter((counter) => !isExpired(counter));
  const total = (field: keyof ReturnType<typeof readCounter>, from = valid) =>
    from.reduce((sum, counter) => sum + readCounter(counter)[field], 0);
  return {
    // Once all quotas have expired, their use is still told, but nothing is left.
    consumed: total('consumed', valid.length ? valid : home),
    ...(home.some(hasQuota) && {
      assigned: total('assigned'),
      left: total('left'),
    }),
    unit: 'BYTE',
  };
}
