import type { UnbilledUsageRecord } from '@/api-client/services/mobile-usage/types';
import { IsValidOrInCurrentMonth } from '@/core/dates';

export interface TrafficTotal {
  /** Seconds, or how many messages or calls. */
  value: number;
  unit: 'SECONDS' | 'EVENT_UNIT';
  /** In kroner. */
  price: number;
}

export interface TelephonyUsageAndCost {
  talk: TrafficTotal;
  sms: TrafficTotal;
  mms: TrafficTotal;
  specialNumbers: TrafficTotal;
  totalPrice: number;
}

/** This month's records at home or abroad. Records without `isRoaming` are left out of both. */
export const findCurrentRecords = (records: UnbilledUsageRecord[], isRoaming: boolean) =>
  records.filter((record) => record.isRoaming === isRoaming && IsValidOrInCurrentMonth(record));

export const sumOf = (records: UnbilledUsageRecord[], field: 'amount' | 'duration' | 'events') =>
  records.reduce((sum, record) => sum + (record[field] ?? 0), 0);

/** What was called and sent this month. */
export function calculateTelephonyAndCost(
  records: UnbilledUsageRecord[],
  isRoaming: boolean,
): TelephonyUsageAndCost {
  const current = findCurrentRecords(records, isRoaming);
  const total = (type: UnbilledUsageRecord['type'], unit: TrafficTotal['unit']): TrafficTotal => {
    const ofType = current.filter((record) => record.type === type);
    const value = sumOf(ofType, unit === 'SECONDS' ? 'duration' : 'events');
    return { value, unit, price: sumOf(ofType, 'amount') };
  };
  const talk = total('TALK', 'SECONDS');
  const sms = total('SMS', 'EVENT_UNIT');
  const mms = total('MMS', 'EVENT_UNIT');
  const specialNumbers = total('OTHER', 'EVENT_UNIT');
  const totalPrice = talk.price + sms.price + mms.price + specialNumbers.price;
  return { talk, sms, mms, specialNumbers, totalPrice };
}
