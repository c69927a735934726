import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { formatBytesAutoDecimals, normalizeUsageValue, selectBytesDisplayUnit } from '@/core/format/numbers';

/** In bytes. Without a quota only `consumed` is known. */
export interface DataUsage {
  consumed: number;
  assigned?: number;
  balance?: number;
  unit: 'BYTE';
}

export const toBytes = (value = 0, unit = 'BYTE') => normalizeUsageValue(value, unit).value;

/** "512 MB" or "1,5 GB". */
export const formatBytes = (bytes: number) => formatBytesAutoDecimals(bytes, selectBytesDisplayUnit(bytes));

/** Whether a counter is for data in Norway and the EU. */
export const isHomeData = ({ usageType, areaZoneType }: UsageCounter) =>
  usageType === 'DATA' && areaZoneType === 'NATIONAL';

/** Adds up what a subscription's data counters tell. */
export function sumDataUsage(counters: UsageCounter[]): DataUsage {
  const total = (field: 'consumed' | 'assigned' | 'balance') =>
    counters.reduce((sum, { usage }) => sum + toBytes(usage?.[field], usage?.unit), 0);
  const quota = counters.length > 0 && { assigned: total('assigned'), balance: total('balance') };
  return { consumed: total('consumed'), ...quota, unit: 'BYTE' };
}
