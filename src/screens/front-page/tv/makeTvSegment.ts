import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type { TuvraSubscriptionRecord } from '@/screens/internet-and-tv/model/useGetTuvraSubscriptionsData';
import { type Failure, failureWithoutData } from '@/screens/shared/reading/queryState';
import { createErrorCard } from '../cards/createErrorCard';
import { primaryAddressFirst } from '../internet/mapInternetSubscriptions';
import type { ActionDelegate, CarouselRecord } from '../types';
import { createJorvoSubscriptionCardItems, createJorvoTuvraSubscriptionCardItems } from './makeTvCards';

interface TvReads {
  /** The customer's subscriptions for internet and TV. */
  fixed: { data?: { subscriptions: FixedSubscription[] }; error: Failure; isPending: boolean };
  records: Pick<TuvraSubscriptionRecord, 'data' | 'isLoading'>[];
  /** Why the list behind the records is missing. */
  listFailure: Failure;
  primaryAddressId: string | undefined;
}

export interface TvSegment {
  subCards: CarouselRecord[];
  /** `undefined` while it isn't known. */
  hasTv: boolean | undefined;
  isLoading: boolean;
  error?: Failure;
}

/** The cards of the customer's TV subscriptions, each once, those at the chosen address first. */
export function makeTvSegment(reads: TvReads, actionDelegate: ActionDelegate): TvSegment {
  const { fixed, records, listFailure, primaryAddressId } = reads;
  const { subscriptions = [] } = fixed.data ?? {};
  const tuvra = records.map(({ data }) => data);
  const classic = subscriptions.filter(
    ({ category, accountId }) =>
      category === 'TV' && !tuvra.some(({ subscriptionId }) => subscriptionId === accountId),
  );
  const findAddressId = (id: string | undefined) =>
    subscriptions.find((subscription) => subscription.id === id || subscription.accountId === id)?.address
      ?.addressId;
  const cards = primaryAddressFirst(
    [
      // Sorted already here, as each card tells its place among them.
      ...createJorvoSubscriptionCardItems(
        primaryAddressFirst(classic, ({ address }) => address?.addressId, primaryAddressId),
        actionDelegate,
      ),
      ...createJorvoTuvraSubscriptionCardItems(tuvra, actionDelegate),
    ],
    ({ forwardId }) => findAddressId(forwardId),
    primaryAddressId,
  );
  const error = failureWithoutData(fixed);
  const isLoading = fixed.isPending || records.some((record) => record.isLoading);
  const isUnknown = isLoading || Boolean(error ?? listFailure);
  return {
    subCards: error && !cards.length ? [createErrorCard(1, error)] : cards,
    hasTv: cards.length > 0 || (isUnknown ? undefined : false),
    isLoading,
    error,
  };
}
