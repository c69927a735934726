import { useGetTuvraSubscriptions } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { useFixedChannelsServicesContent } from '@/screens/FTVSubscriptionOverview/model/useFixedChannelsServicesContent';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/FTVSubscriptionOverview/model/useGetFixedSubscriptionsV2WithFix';
import {
  useGetTuvraSubscriptionsData,
  useRefetchTvContent,
} from '@/screens/FTVSubscriptionOverview/model/useGetTuvraSubscriptionsData';
import {
  makeTvServicesErrorCard,
  useJorvoStreamingServicesContent,
} from '@/screens/FTVSubscriptionOverview/model/useJorvoStreamingServicesContent';
import { useTuvraOptionalChannelsContent } from '@/screens/FTVSubscriptionOverview/model/useTuvraOptionalChannelsContent';
import type { Failure } from '@/screens/shared/queryState';
import { failureWithoutData, refetchOnce } from '@/screens/shared/queryState';
import { createErrorCard } from '../cards/createErrorCard';
import { primaryAddressFirst } from '../internet/mapInternetSubscriptions';
import type { CarouselRecord, FrontPageNavigation, SegmentKey } from '../types';
import { useActionDelegate } from '../useActionDelegate';
import { createJorvoSubscriptionCardItems, createJorvoTuvraSubscriptionCardItems } from './makeTvCards';

interface TvTabOptions {
  navigation: FrontPageNavigation;
  selectedSegmentKey?: SegmentKey;
  subscriptionIdInView?: string;
}

interface TvTabContent {
  subCards: CarouselRecord[];
  /** `undefined` while it isn't known. */
  hasTv: boolean | undefined;
  content: ScreenSection[];
  isLoading: boolean;
  error?: Failure;
  refetch: () => Promise<unknown>;
}

/** The cards of the TV segment, and the section of what belongs to the TV subscription in view. */
export function useGetTvTabContent(options: TvTabOptions): TvTabContent {
  const { navigation, selectedSegmentKey, subscriptionIdInView } = options;
  const isShown = useFeature('featureFlagShowTV');
  const actionDelegate = useActionDelegate({ navigation });
  const [primary] = usePreference('onboardingValues');
  const records = useGetTuvraSubscriptionsData(isShown);
  const fixed = useGetFixedSubscriptionsV2WithFix(isShown);
  const tvId = isShown && selectedSegmentKey === 'tv' ? subscriptionIdInView : undefined;
  const streamingServices = useJorvoStreamingServicesContent(records, tvId);
  const optionalChannels = useTuvraOptionalChannelsContent(records, subscriptionIdInView);
  const fixedChannels = useFixedChannelsServicesContent({ subscriptionIdInView: tvId, navigation });
  const refetchTvContent = useRefetchTvContent();
  // Without the list nobody knows which services belong to a subscription.
  const listFailure = failureWithoutData(useGetTuvraSubscriptions({ query: { enabled: isShown } }));
  const refetch = () => Promise.all([refetchOnce(fixed), refetchTvContent()]);
  // A disabled query stays pending forever.
  if (!isShown) return { subCards: [], hasTv: false, content: [], isLoading: false, refetch };

  const error = failureWithoutData(fixed);
  const primaryAddress = primary?.primaryFixedAddress;
  const subscriptions = primaryAddressFirst(
    fixed.data?.subscriptions ?? [],
    ({ address }) => address?.addressId,
    primaryAddress,
  );
  const isLoading = fixed.isPending || records.some((record) => record.isLoading);
  const classic = subscriptions.filter(
    ({ category, accountId }) =>
      category === 'TV' && !records.some(({ data }) => data.subscriptionId === accountId),
  );
  const findAddressId = (id: string | undefined) =>
    subscriptions.find((subscription) => subscription.id === id || subscription.accountId === id)?.address
      ?.addressId;
  const cards = primaryAddressFirst(
    [
      ...createJorvoSubscriptionCardItems(classic, actionDelegate),
      ...createJorvoTuvraSubscriptionCardItems(
        records.map(({ data }) => data),
        actionDelegate,
      ),
    ],
    ({ forwardId }) => findAddressId(forwardId),
    primaryAddress,
  );
  const subCards = error && !cards.length ? [createErrorCard(1, error)] : cards;
  const content: ScreenSection = {
    title: getString('generic_entertainment'),
    isLoading,
    data: [
      ...(tvId && listFailure ? [makeTvServicesErrorCard(listFailure, refetchTvContent)] : streamingServices),
      ...optionalChannels,
      fixedChannels,
    ],
  };
  const isUnknown = isLoading || Boolean(error ?? listFailure);
  return {
    subCards,
    hasTv: cards.length > 0 || (isUnknown ? undefined : false),
    content: [content],
    isLoading,
    error,
    refetch,
  };
}
