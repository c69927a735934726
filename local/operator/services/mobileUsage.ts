import { addDays, endOfMonth, startOfMonth, subMonths } from 'date-fns';
import type {
  UnbilledEvent,
  UnbilledUsageRecord,
  UsageCounter,
} from '@/api-client/services/mobile-usage/types';
import type { ActionInfoDtoAction } from '@/api-client/value-sets';
import { on } from '../api/on';
import { refuse } from '../api/refuse';
import { findExtra } from '../catalogue/extras';
import { findPlan } from '../catalogue/plans';
import type { Line } from '../people/build/line';
import { gigabyte, type TrafficEvent } from '../people/build/usage';
import { findLine } from './findLine';
import { findPrepaidAccount } from './prepaidAccount';

const sum = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  items.reduce((total, item) => total + (amountOf(item) ?? 0), 0);

interface Quota extends Omit<UsageCounter, 'usage' | 'usageType'> {
  gigabytes: number;
}

/** The packages of data that a subscription has, in the order in which they are used up. */
function quotasOf(line: Line, isRoaming: boolean): Quota[] {
  const { plan } = findPlan(line.subscription.subscriptionProductId);
  const [start, end] = [startOfMonth(new Date()), endOfMonth(new Date())];
  const own: Omit<Quota, 'gigabytes'> = {
    areaZoneType: 'NATIONAL',
    counterType: 'INCLUDED_IN_SUBSCRIPTION',
    validTo: end,
    products: [{ productId: plan.id, name: plan.name, count: 1, includedData: 1 }],
  };
  const packages = line.products.flatMap(({ productId, order }): Quota[] => {
    const { extra } = findExtra(productId) ?? {};
    const isAbroad = Boolean(extra?.zone && extra.zone !== 'EU');
    if (!extra?.gigabytes || isAbroad !== isRoaming || order.status === 'NEW_OPEN') return [];
    const { id, name, gigabytes, monthly } = extra;
    const bought = order.validFrom ?? start;
    if (!monthly && addDays(bought, 30) < new Date()) return [];
    return [
      {
        areaZoneType: isRoaming ? 'ROAMING' : 'NATIONAL',
        counterType: 'EXTRA',
        gigabytes,
        validFrom: monthly ? start : bought,
        validTo: monthly ? end : addDays(bought, 30),
        isAutomaticallyRenewable: Boolean(monthly),
        products: [{ productId: id, name, count: 1, includedData: gigabytes }],
      },
    ];
  });
  if (isRoaming || !plan.gigabytes) return packages;
  const { carriedOver } = line.usage;
  return [
    ...(carriedOver
      ? [
          {
            ...own,
            gigabytes: carriedOver,
            validFrom: subMonths(start, 1),
            isAutomaticallyRenewable: false,
          },
        ]
      : []),
    { ...own, gigabytes: plan.gigabytes, validFrom: start, isAutomaticallyRenewable: true },
    ...packages,
  ];
}

/** What was used, with what it costs. Data abroad costs nothing more where a package covered it at the time. */
function eventsOf(line: Line): TrafficEvent[] {
  const packages = quotasOf(line, true);
  let covered = 0;
  return line.usage.events.map((event) => {
    const { type, isRoaming, time, bytes = 0 } = event;
    if (type !== 'DATA' || !isRoaming) return event;
    const bought = packages.filter(({ validFrom }) => validFrom && validFrom <= time);
    if (covered + bytes > sum(bought, ({ gigabytes }) => gigabytes) * gigabyte) return event;
    covered += bytes;
    return { ...event, amount: 0 };
  });
}

function countersOf(line: Line): UsageCounter[] {
  const data = eventsOf(line).filter(({ type }) => type === 'DATA');
  const home = data.filter(({ isRoaming }) => !isRoaming);
  const charged = data.filter(({ amount }) => amount > 0);
  const { plan } = findPlan(line.subscription.subscriptionProductId);
  const counters = [false, true].flatMap((isRoaming): UsageCounter[] => {
    // A plan without a limit uses up no package at home.
    const isCounted = isRoaming || !!plan.gigabytes;
    const included = data.filter((event) => isCounted && event.isRoaming === isRoaming && !event.amount);
    let left = sum(included, ({ bytes }) => bytes);
    return quotasOf(line, isRoaming).map(({ gigabytes, ...quota }) => {
      const assigned = gigabytes * gigabyte;
      const consumed = Math.min(left, assigned);
      left -= consumed;
      const usage = { assigned, consumed, balance: assigned - consumed, unit: 'BYTE' as const };
      return { usageType: 'DATA', ...quota, usage };
    });
  });
  const period = { validFrom: startOfMonth(new Date()), validTo: endOfMonth(new Date()) };
  if (!plan.gigabytes)
    counters.unshift({
      ...period,
      usageType: 'DATA',
      areaZoneType: 'NATIONAL',
      counterType: 'INCLUDED_IN_SUBSCRIPTION',
      isAutomaticallyRenewable: true,
      usage: { consumed: sum(home, ({ bytes }) => bytes), unit: 'BYTE' },
      products: [{ productId: plan.id, name: plan.name, count: 1 }],
    });
  const { includedMinutes, events } = line.usage;
  if (includedMinutes) {
    const seconds = sum(events, ({ type, seconds }) => (type === 'TALK' ? seconds : 0));
    const consumed = Math.min(Math.ceil(seconds / 60), includedMinutes);
    counters.push({
      ...period,
      usageType: 'TALK',
      areaZoneType: 'NATIONAL',
      counterType: 'INCLUDED_IN_SUBSCRIPTION',
      isAutomaticallyRenewable: true,
      usage: { assigned: includedMinutes, consumed, balance: includedMinutes - consumed, unit: 'MINUTE' },
    });
  }
  const cost = sum(charged, ({ amount }) => amount);
  if (cost)
    counters.push({
      ...period,
      usageType: 'DATA',
      areaZoneType: 'ROAMING',
      counterType: 'PAY_AS_YOU_GO',
      usage: { consumed: sum(charged, ({ bytes }) => bytes), unit: 'BYTE' },
      cost: { consumed: cost },
    });
  return counters;
}

on('getTrafficCountersWithBothUsageAndCost', ({ customer, params }) =>
  countersOf(findLine(customer, params.endUserId)),
);

/** What the front page proposes: more of what runs short. */
function proposalOf(line: Line): ActionInfoDtoAction | undefined {
  const { dataQuotaType, isCorporate, isPrepaid, subscriptionType } = line.subscription;
  if (isPrepaid || subscriptionType === 'M2M') return undefined;
  if (dataQuotaType === 'SPEED')
    return findPlan(line.subscription.subscriptionProductId).plan.speed < 1000 ? 'BUY_MORE_SPEED' : undefined;
  return isCorporate ? 'BUY_PRIVATE_DATA' : 'BUY_MORE_DATA';
}

on('getDataCircle', ({ customer, params }) => {
  const action = proposalOf(findLine(customer, params.endUserId));
  return { dataUsages: action ? [{ hasFocus: true, actionInfo: { action } }] : [] };
});

// Usage that isn't invoiced yet

const keyOf = ({ type, isRoaming, payer }: TrafficEvent) =>
  `${type}-${isRoaming ? 'ABROAD' : 'HOME'}-${payer}`;

function recordsOf(line: Line): UnbilledUsageRecord[] {
  const all = eventsOf(line);
  return [...new Set(all.map(keyOf))].flatMap((headerId) => {
    const events = all.filter((event) => keyOf(event) === headerId);
    const [first] = events;
    if (!first) return [];
    const { type, isRoaming, payer } = first;
    return [
      {
        type,
        isRoaming,
        payer,
        headerId,
        text: type,
        fromDate: startOfMonth(new Date()),
        toDate: new Date(),
        events: events.length,
        amount: Math.round(sum(events, ({ amount }) => amount) * 100) / 100,
        duration: sum(events, ({ seconds }) => seconds),
        volume: sum(events, ({ bytes }) => bytes),
      },
    ];
  });
}

on('getUnbilledUsageSummaryMonthly', ({ customer, params }) => ({
  records: recordsOf(findLine(customer, params.endUserId)),
}));

on('getUnbilledUsage', ({ customer, params, query }) => ({
  records: recordsOf(findLine(customer, params.endUserId)).filter(
    ({ type, payer }) => type === params.trafficType && (!query.payer || payer === query.payer),
  ),
}));

const toEvent = ({ other, time, amount, seconds, bytes }: TrafficEvent): UnbilledEvent => ({
  event: other,
  time,
  amount,
  ...(seconds && {
    duration: {
      hours: Math.floor(seconds / 3600),
      minutes: Math.floor(seconds / 60) % 60,
      seconds: seconds % 60,
    },
  }),
  ...(bytes && { volumeInKb: Math.round(bytes / 1024) }),
});

on('getUnbilledEvents', ({ customer, params, query }) => {
  const line = findLine(customer, params.endUserId);
  if (!line.subscription.userIsUser) throw refuse(403, 18, 'Only the user may see whom they called');
  return eventsOf(line)
    .filter((event) => keyOf(event) === query.headerId)
    .reverse()
    .slice(Number(query.startRow), Number(query.endRow))
    .map(toEvent);
});

/** Calls go by the main card; every third connection for data goes by another one. */
on('getUnbilledUsagePrSimCard', ({ customer, params }) => {
  const { sims, usage } = findLine(customer, params.endUserId);
  const cardOf = ({ type }: TrafficEvent, index: number) =>
    type === 'DATA' && index % 3 === 2 ? ((index + 1) / 3) % sims.length : 0;
  return {
    usagePrSims: sims.map(({ msisdn }, card) => {
      const own = usage.events.filter((event, index) => !event.isRoaming && cardOf(event, index) === card);
      return {
        msisdnForSim: msisdn,
        lastUpdated: new Date(),
        records: (['DATA', 'TALK', 'SMS', 'MMS'] as const).flatMap((type) => {
          const events = own.filter((event) => event.type === type);
          if (!events.length) return [];
          return [
            {
              type,
              events: events.length,
              volume: sum(events, ({ bytes }) => bytes),
              duration: sum(events, ({ seconds }) => seconds),
            },
          ];
        }),
      };
    }),
  };
});

// Prepaid

on('getPrepaidBalance', ({ customer, params }) => {
  const { balance, recharges } = findPrepaidAccount(customer, params.endUserId);
  const [last] = recharges;
  return { balance, ...(last && { lastRechargeDate: last.timestamp }) };
});

on('getPrepaidHistory', ({ customer, params }) => findPrepaidAccount(customer, params.endUserId).recharges);
