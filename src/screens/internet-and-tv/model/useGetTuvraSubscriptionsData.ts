import { type QueryFilters, useQueryClient } from '@tanstack/react-query';
import {
  getGetTuvraSubscriptionQueryOptions,
  useGetTuvraProductCatalog,
  useGetTuvraSubscriptions,
} from '@/api-client';
import { forgetFailure, useReads } from '@/api-client/scheme/useRead';
import type {
  TuvraProductCatalog,
  TuvraSubscription,
  TvSubscription,
  TvSubscriptions,
} from '@/api-client/services/tv-content/types';
import { remoteJson } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { type Failure, failureWithoutData } from '@/screens/shared/reading/queryState';
import { getSlotsData, type SlotsData } from './tvPoints';

type TuvraEntry = TvSubscription & { subscriptionId: string; pricePlanId: number };

export interface TuvraSubscriptionRecord {
  /** Falls back to the subscription list when the subscription itself can't be read. */
  data: TuvraEntry & Partial<TuvraSubscription> & { name: string; slots?: SlotsData };
  isLoading: boolean;
  error: Failure;
}

type PricePlanIds = { JORVO_CLASSIC?: number; JORVO_AND_STREAMING?: number };
const getPricePlanIds = () => (remoteJson('TuvraPricePlanIds') ?? {}) as PricePlanIds;

export const selectTuvraSubscriptions = ({ tvSubscriptions = [] }: TvSubscriptions): TvSubscription[] =>
  tvSubscriptions.filter(({ type }) => type === 'TUVRA');

const isComplete = (entry: TvSubscription): entry is TuvraEntry =>
  !!entry.subscriptionId && !!entry.pricePlanId;

/** Without the subscription or its plan's catalogue there are no figures. */
function makeTuvraData(
  entry: TuvraEntry,
  subscription: TuvraSubscription | undefined,
  catalog: TuvraProductCatalog | undefined,
): TuvraSubscriptionRecord['data'] {
  const isClassic = entry.pricePlanId === getPricePlanIds().JORVO_CLASSIC;
  return {
    ...subscription,
    ...entry,
    name: getString(isClassic ? 'generic_jorvo_classic' : 'generic_jorvo_and_streaming'),
    slots: subscription && getSlotsData(catalog?.productCatalog, subscription.usedPointCount),
  };
}

/** The TV subscriptions whose points the customer spends, with how many are spent. */
export function useGetTuvraSubscriptionsData(enabled: boolean): TuvraSubscriptionRecord[] {
  const { data = [] } = useGetTuvraSubscriptions({ query: { enabled, select: selectTuvraSubscriptions } });
  const entries = data.filter(isComplete);
  const { JORVO_CLASSIC, JORVO_AND_STREAMING } = getPricePlanIds();
  const whenHeld = (planId: number | undefined) => ({
    query: { enabled: enabled && !!planId && data.some(({ pricePlanId }) => pricePlanId === planId) },
  });
  const classic = useGetTuvraProductCatalog(JORVO_CLASSIC, whenHeld(JORVO_CLASSIC));
  const streaming = useGetTuvraProductCatalog(JORVO_AND_STREAMING, whenHeld(JORVO_AND_STREAMING));
  const findCatalog = (planId: number) => {
    if (planId === JORVO_CLASSIC) return classic;
    return planId === JORVO_AND_STREAMING ? streaming : undefined;
  };
  const subscriptions = useReads(
    entries.map(({ subscriptionId }) =>
      // The customer may be back within a minute from the web page where they choose the content.
      getGetTuvraSubscriptionQueryOptions(subscriptionId, { query: { enabled, staleTime: 0 } }),
    ),
  );

  return entries.map((entry, index) => {
    const subscription = subscriptions[index];
    const catalog = findCatalog(entry.pricePlanId);
    return {
      data: makeTuvraData(entry, subscription?.data, catalog?.data),
      isLoading: enabled && !!(subscription?.isPending || catalog?.isPending),
      error: subscription && failureWithoutData(subscription),
    };
  });
}

/** Asks the TV service again for all that is on the screen: pull-to-refresh. */
export function useRefetchTvContent(): () => Promise<void> {
  const client = useQueryClient();
  const shown: QueryFilters = {
    type: 'active',
    predicate: ({ queryKey }) => String(queryKey[0]).startsWith('/tv-content/'),
  };
  return () => {
    client.getQueryCache().findAll(shown).forEach(forgetFailure);
    return client.refetchQueries(shown);
  };
}

/** By its id on the TV platform or that of the internet or TV subscription it belongs to. */
export const findTuvraRecord = (
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
): TuvraSubscriptionRecord | undefined =>
  id ? records.find(({ data }) => data.subscriptionId === id || data.fixedSubscriptionId === id) : undefined;
