import { useState } from 'react';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import {
  makeLoadingFixedAndTvSubscriptionCard,
  type PressedSubscription,
} from '@/screens/internet-and-tv/model/makeFixedAndTvSubscriptionCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { FrontPageNavigation, SegmentKey } from '../types';
import type { PersonalOverviewContent } from '../usePersonalOverviewContent';
import { makeFixedAndTvCards } from './makeFixedAndTvCards';

const segmentsWithoutSection: (SegmentKey | undefined)[] = ['lyndaro', 'tv', 'internet'];

function openSubscription({ navigate }: FrontPageNavigation, subscription: PressedSubscription) {
  const { type, id: subscriptionId } = subscription;
  switch (type) {
    case 'fixed':
      return navigate('InternetSubscriptionOverviewScreen', { subscriptionId });
    case 'fmbb':
      return navigate('FmbbInternetSubscriptionOverviewScreen', {
        subscriptionId,
        msisdn: subscription.msisdn,
      });
    case 'tv':
      return navigate('TVSubscriptionOverviewScreen', { subscriptionId });
    case 'project':
      return navigate('FixedProjectDetailsScreen', { id: subscriptionId });
  }
}

/** Internet and TV by address, as long as internet has no segment of its own. */
export function useFixedAndTvSection(
  { data, isLoading, error, refetchFixedSubscriptions }: PersonalOverviewContent['fixedAndTvCarouselResult'],
  segment: SegmentKey | undefined,
  hasSkeletons: boolean,
  navigation: FrontPageNavigation,
): ScreenSection {
  const hasTvSegment = useFeature('featureFlagShowTV');
  const [expanded, setExpanded] = useState(false);
  const isSkeleton = hasSkeletons && isLoading;
  if (segmentsWithoutSection.includes(segment)) return { data: [] };
  const content = isLoading
    ? [makeLoadingFixedAndTvSubscriptionCard({ key: 'fixed_and_tv_subscriptions_loading' })]
    : makeFixedAndTvCards(data, hasTvSegment, {
        expanded,
        onExpand: () => setExpanded(!expanded),
        onPressSubscripiton: (subscription) => openSubscription(navigation, subscription),
      });
  return {
    isLoading: isSkeleton,
    data: [
      content.length > 0 && {
        type: 'carousel',
        key: 'fixed_and_tv_subcriptions',
        props: { isLoading: isSkeleton, cardType: 'vertical', content },
      },
      // Stands below the orders, which may be known.
      error &&
        makeReadErrorCard(error, refetchFixedSubscriptions, {
          key: 'fixed_and_tv_error',
          title: getString('generic_error_could_not_load_data'),
        }),
    ],
  };
}
