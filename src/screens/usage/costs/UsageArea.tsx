import { useGetMobileSubscription, useGetTrafficCountersWithBothUsageAndCost } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, joinReads } from '@/screens/shared/reading/queryState';
import { isNotTheUser, useUnbilledEventsSelector } from '../events/useUnbilledEventsSelector';
import { calculateTelephonyAndCost } from '../model/costs/calculateTelephonyAndCost';
import { useInventoryCosts } from '../model/costs/useInventoryCosts';
import { useTrafficCosts } from '../model/costs/useTotalCosts';
import { useUnbilledMonthly } from '../model/costs/useUnbilledMonthly';
import { lackHomeQuota } from '../model/dataAmounts';
import { makeHomeDataCards, makeRoamingDataCards } from './makeDataCards';
import { type EventType, makeTelephonyCards } from './makeTelephonyCards';
import { makeTotalCard } from './makeTotalCard';

/** "NATIONAL" includes the EU. */
type AreaZone = 'NATIONAL' | 'ROAMING';

const useTelephonyUsageAndCost = (msisdn: string, isRoaming: boolean) =>
  joinReads([useUnbilledMonthly(msisdn)], (records) => calculateTelephonyAndCost(records, isRoaming));

function useHasEventsSelector(msisdn: string, areaZone: AreaZone) {
  const events: Record<EventType, ReturnType<typeof useUnbilledEventsSelector>> = {
    TALK: useUnbilledEventsSelector(msisdn, 'TALK', areaZone),
    OTHER: useUnbilledEventsSelector(msisdn, 'OTHER', areaZone),
    SMS: useUnbilledEventsSelector(msisdn, 'SMS', areaZone),
    MMS: useUnbilledEventsSelector(msisdn, 'MMS', areaZone),
  };
  return {
    has: (type: EventType) => events[type].unbilledEvents.length > 0,
    error: Object.values(events)
      .map(({ error }) => error)
      .find((error) => error && !isNotTheUser(error)),
    refetch: () => Promise.all(Object.values(events).map(({ refetch }) => refetch())),
  };
}

interface UsageAreaProps
  extends Pick<ScreenProps<'UsageHomeDataScreen' | 'UsageRoamingScreen'>, 'navigation'> {
  msisdn: string;
  areaZone: AreaZone;
}

/** This month's data, calls and messages in one area. */
export function UsageArea({ msisdn, areaZone, navigation }: UsageAreaProps) {
  const isAbroad = areaZone === 'ROAMING';
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const counters = useGetTrafficCountersWithBothUsageAndCost(endUserId);
  const inventory = useInventoryCosts(msisdn);
  const traffic = useTrafficCosts(msisdn);
  const telephony = useTelephonyUsageAndCost(msisdn, isAbroad);
  const events = useHasEventsSelector(msisdn, areaZone);
  const makeDataCards = () => {
    if (!counters.data) return counters.error ? [] : makeLoadingSection('counters');
    if (isAbroad) return makeRoamingDataCards(counters.data, inventory.data?.roamingDataCosts ?? []);
    if (subscription.data || !lackHomeQuota(counters.data))
      return makeHomeDataCards(counters.data, inventory.data?.homeDataCosts ?? [], subscription.data);
    return subscription.error ? [] : makeLoadingSection('counters');
  };

  const { data: costs } = traffic;
  const total = costs && (isAbroad ? costs.abroadData : costs.homeData + costs.telephony);
  const error = failureWithoutData(traffic) ?? failureWithoutData(counters) ?? events.error;
  const refresh = () => Promise.all([traffic.refetch(), events.refetch()]);

  const getOpener = (trafficType: EventType) =>
    events.has(trafficType)
      ? () => navigation.navigate('UsageEventsScreen', { msisdn, trafficType, areaZone })
      : undefined;
  const makeCalls = () => {
    if (telephony.data) return makeTelephonyCards(telephony.data, getOpener);
    return telephony.error ? [] : makeLoadingSection('telephony');
  };

  const sections: ScreenSection[] = [
    {
      key: 'total',
      data: [
        makeTotalCard(
          getString(isAbroad ? 'usage_home_roaming_summary_title' : 'usage_home_data_summary_title'),
          getString('usage_summary_data_and_telephony'),
          total,
          traffic.error,
        ),
        error && makeReadErrorCard(error, refresh),
      ],
    },
    { key: 'data', title: getString('generic_data'), data: makeDataCards() },
    { key: 'telephony', title: getString('generic_telephony'), data: makeCalls() },
  ];
  return <Screen layout="default" refreshHandlers={[refresh]} content={makeScreenContent(sections)} />;
}
