import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { isDatePassed } from '@/core/dates';
import { formatBytesAutoDecimals, normalizeUsageValue, selectBytesDisplayUnit } from '@/core/format/numbers';

/** In bytes. */
export interface DataUsage {
  /** Includes data that no quota covers, which is charged separately. */
  consumed: number;
  /** The quotas, and what is left of them. */
  assigned?: number;
  balance?: number;
  unit: 'BYTE';
}

export const toBytes = (value = 0, unit = 'BYTE') => normalizeUsageValue(value, unit).value;

/** "512 MB" or "1,5 GB". */
export const formatBytes = (bytes: number) => formatBytesAutoDecimals(bytes, selectBytesDisplayUnit(bytes));

/** Whether a counter is for data in Norway and the EU, and has not expired. */
export const isHomeData = ({ usageType, areaZoneType, validTo }: UsageCounter) =>
  usageType === 'DATA' && areaZoneType === 'NATIONAL' && !(validTo && isDatePassed(validTo));

/** What one counter tells, in bytes. `balance` is what is left of its quota. */
export function readCounter({ usage = {} }: UsageCounter) {
  const consumed = toBytes(usage.consumed, usage.unit);
  const assigned = toBytes(usage.assigned, usage.unit);
  const left = Math.max(assigned - consumed, 0);
  return {
    consumed,
    assigned,
    balance: usage.balance === undefined ? left : toBytes(usage.balance, usage.unit),
  };
}

/** Adds up a subscription's data for Norway and the EU: what was used abroad isn't taken off these quotas. */
export function sumHomeData(counters: UsageCounter[]): DataUsage {
  const home = counters.filter(isHomeData).map(readCounter);
  const total = (field: 'consumed' | 'assigned' | 'balance') =>
    home.reduce((sum, counter) => sum + counter[field], 0);
  const quota = home.length > 0 && { assigned: total('assigned'), balance: total('balance') };
  return { consumed: total('consumed'), ...quota, unit: 'BYTE' };
}
