import type {
  UnbilledUsageRecordPayer,
  UnbilledUsageRecordType,
  UsageCounterAreaZoneType,
  UsageCounterCounterType,
  UsageCounterUsageType,
  UsageUnit,
} from '../../value-sets';

/** One quota of a subscription, or its use without a quota ("PAY_AS_YOU_GO"). */
export type UsageCounter = {
  usageType: UsageCounterUsageType;
  /** Counters without one are for Norway and the EU. */
  areaZoneType?: UsageCounterAreaZoneType;
  counterType: UsageCounterCounterType;
  validFrom?: Date;
  validTo?: Date;
  /** Renews at `validTo` instead of running out. */
  isAutomaticallyRenewable?: boolean;
  usage?: Usage;
  /** In kroner. */
  cost?: { consumed?: number };
  /** The products that give the quota. */
  products?: UsageCounterProduct[];
};

export type Usage = { assigned?: number; consumed?: number; balance?: number; unit?: UsageUnit };

export type UsageCounterProduct = {
  productId?: number | string;
  name?: string;
  count?: number;
  /** Above 0 for a data package. */
  includedData?: number;
};

/** What the front page proposes for a subscription, such as "BUY_MORE_DATA". */
export type DataCircle = { dataUsages?: DataCircleUsage[] };
export type DataCircleUsage = { hasFocus?: boolean; actionInfo?: { action?: string } };

/** In kroner. The service may answer without it. */
export type PrepaidBalance = { balance?: number; lastRechargeDate?: Date };
/** Both amounts are in kroner; the bonus comes on top of what was paid. */
export type PrepaidRecharge = { timestamp: Date; paidAmount: number; bonusAmount?: number };

/** Traffic of one type that no invoice holds yet. */
export type UnbilledUsageRecord = {
  /** "OTHER" is traffic to special numbers. */
  type: UnbilledUsageRecordType;
  /** Outside Norway and the EU. Without it a record counts neither as home nor as abroad. */
  isRoaming?: boolean;
  fromDate?: Date;
  toDate?: Date;
  /** In seconds. */
  duration?: number;
  /** How many calls, messages or connections. */
  events?: number;
  /** In bytes. */
  volume?: number;
  /** In kroner. */
  amount?: number;
  payer?: UnbilledUsageRecordPayer;
  /** With `text` it finds the record's events. */
  headerId?: string;
  text?: string;
};
export type UnbilledUsage = { records?: UnbilledUsageRecord[] };

export type UnbilledUsageQuery = {
  /** Gives home and abroad records of their own. */
  splitRoaming?: 'true' | 'false';
  payer?: UnbilledUsageRecordPayer;
};

/** `payer`, `headerId` and `text` are those of the record whose events are asked for. */
export type UnbilledEventsQuery = {
  payer?: UnbilledUsageRecordPayer;
  headerId: string;
  text: string;
  /** Row numbers as text, from "0". */
  startRow: string;
  endRow: string;
};

/** One call, message or data connection. */
export type UnbilledEvent = {
  /** The other party's number, or the name of a special service. */
  event?: string;
  time?: Date;
  /** In kroner. */
  amount?: number;
  duration?: { hours?: number; minutes?: number; seconds?: number };
  volumeInKb?: number;
};

export type UsageBySimCard = { usagePrSims?: SimCardUsage[] };
export type SimCardUsage = {
  /** The card's own number: a twin or data card has another than its subscription. */
  msisdnForSim: string;
  lastUpdated?: Date;
  records?: Pick<UnbilledUsageRecord, 'type' | 'volume' | 'duration' | 'events'>[];
};
