import { useGetTuvraSubscriptions } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { useFixedChannelsServicesContent } from '@/screens/internet-and-tv/model/useFixedChannelsServicesContent';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/internet-and-tv/model/useGetFixedSubscriptionsV2WithFix';
import {
  useGetTuvraSubscriptionsData,
  useRefetchTvContent,
} from '@/screens/internet-and-tv/model/useGetTuvraSubscriptionsData';
import {
  makeTvServicesErrorCard,
  useJorvoStreamingServicesContent,
} from '@/screens/internet-and-tv/model/useJorvoStreamingServicesContent';
import { useTuvraOptionalChannelsContent } from '@/screens/internet-and-tv/model/useTuvraOptionalChannelsContent';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import type { FrontPageNavigation, SegmentKey } from '../types';
import { useActionDelegate } from '../useActionDelegate';
import { makeTvSegment, type TvSegment } from './makeTvSegment';

interface TvTabOptions {
  navigation: FrontPageNavigation;
  selectedSegmentKey?: SegmentKey;
  subscriptionIdInView?: string;
}

interface TvTabContent extends TvSegment {
  content: ScreenSection[];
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

  const primaryAddressId = primary?.primaryFixedAddress;
  const segment = makeTvSegment({ fixed, records, listFailure, primaryAddressId }, actionDelegate);
  const content: ScreenSection = {
    title: getString('generic_entertainment'),
    isLoading: segment.isLoading,
    data: [
      ...(tvId && listFailure ? [makeTvServicesErrorCard(listFailure, refetchTvContent)] : streamingServices),
      ...optionalChannels,
      fixedChannels,
    ],
  };
  return { ...segment, content: [content], refetch };
}
