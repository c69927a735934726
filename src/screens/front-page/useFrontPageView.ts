import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackPersonalOverviewSegment } from '@/access/analytics/events';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import type { CarouselHandle } from '@/framework/content/types';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { type FrontPageView, followSegments, nothingInView } from './frontPageView';
import { makeSubscriptionSegmentContent } from './segments/makeSubscriptionSegmentContent';
import { useGetTvTabContent } from './tv/useGetTvTabContent';
import type { FrontPageNavigation } from './types';
import { isLoadingPhase, useFrontPagePhase } from './useFrontPagePhase';
import { usePersonalOverviewContent } from './usePersonalOverviewContent';

/** The front page's content, and which segment and subscription of it the customer has chosen. */
export function useFrontPageView(navigation: FrontPageNavigation) {
  const analyticsService = useAnalyticsService();
  const subscriptionsCarousel = useRef<CarouselHandle>(null);
  const notificationsCarousel = useRef<CarouselHandle>(null);
  // Kept outside the component, since a change of language remounts all screens.
  const lastView$ = useLastingValue<FrontPageView>('front page');
  const [view, setView] = useState(() => lastView$.get() ?? nothingInView);
  useEffect(() => lastView$.set(view), [lastView$, view]);
  const { segment: chosenKey, subscription } = view;
  const content = usePersonalOverviewContent(navigation, subscription?.id);
  const tv = useGetTvTabContent({
    navigation,
    selectedSegmentKey: chosenKey,
    subscriptionIdInView: subscription?.id,
  });
  const results = {
    mobile: content.subscriptionsResult,
    internet: content.internetSubscriptionsResult,
    tv: { content: tv.subCards, isLoading: tv.isLoading, error: tv.error, refetch: tv.refetch },
    family: content.familySubscriptionsResult,
    lyndaro: content.lyndaroResult,
  };
  // The page opens on the first segment, so the customer's numbers are listed there even while they load.
  const lateKey = content.areNumbersKnown ? undefined : 'mobile';
  const segments = makeSubscriptionSegmentContent(results, [chosenKey, lateKey]);
  const phase = useFrontPagePhase(results);
  const isLoading = isLoadingPhase(phase);
  const nextView = isLoading ? view : followSegments(view, segments);
  if (nextView !== view) setView(nextView);

  const track = useEffectEvent((key: string) => trackPersonalOverviewSegment(analyticsService, key));
  useEffect(() => {
    if (chosenKey) track(chosenKey);
  }, [chosenKey]);
  const scrollToView = useEffectEvent(() => subscriptionsCarousel.current?.scrollToIndex(view.page, false));
  const isComplete = phase === 'complete';
  useEffect(() => {
    // The chosen segment may have disappeared, and another one taken its place.
    if (chosenKey && isComplete) scrollToView();
  }, [chosenKey, isComplete]);
  const chosen = isLoading ? undefined : segments.find(({ key }) => key === nextView.segment);
  const showFirstNotification = () => notificationsCarousel.current?.scrollToIndex(0, false);

  return {
    content,
    tv,
    phase,
    segments,
    hasAnyError: Object.values(results).some(({ error }) => error),
    /** Missing while loading. */
    chosen,
    /** Whether the chosen segment still loads; without any segment, whether one may still appear. */
    areCardsLoading: chosen
      ? chosen.content?.length === 0
      : Object.values(results).some((segment) => segment.isLoading),
    subscription,
    subscriptionsCarousel,
    notificationsCarousel,
    chooseSegment: (index: number) => {
      setView(followSegments({ page: 0, segment: segments[index]?.key }, segments));
      subscriptionsCarousel.current?.scrollToIndex(0, false);
      showFirstNotification();
    },
    showPage: (page: number) => {
      setView(followSegments({ ...view, page }, segments));
      showFirstNotification();
    },
  };
}
