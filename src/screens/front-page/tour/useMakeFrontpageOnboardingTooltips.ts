import { useEffect } from 'react';
import { useFeature } from '@/core/remote-config/useFeature';
import { useObservable } from '@/core/useObservable';
import type { TooltipProps } from '@/design-system/components/Tooltip';
import type { ContentItem } from '@/framework/content/types';
import { onboardingTooltipSettings$ } from '@/framework/navigation/headerState';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { useIsFocusedWhile } from '@/framework/navigation/useIsFocusedWhile';
import type { SubscriptionCarouselRow, SubscriptionSegment } from '../types';
import { makeSubscriptionRow } from './makeSubscriptionRow';
import { makeTour } from './makeTour';
import { makeLoadingSubscriptionCard, makeNoSubscriptionsCard } from './subscriptionCards';
import { showOnboardingTooltips$, tooltipsGroups$ } from './tooltips';

const only = (key: string, row: ContentItem): SubscriptionCarouselRow[] => [{ key, forwardId: '', row }];

interface TouredSegment {
  segment: SubscriptionSegment | undefined;
  isLoading: boolean;
  cardInView: string | undefined;
  buySubscription: () => void;
  /** "No subscription?", unless that isn't certain yet. */
  noSubscriptionText: string;
  hasSeveralSegments: boolean;
}

/** The rows of the subscription carousel, with the tour's tooltips at the card in view. */
export function useMakeFrontpageOnboardingTooltips({
  segment,
  isLoading,
  cardInView,
  buySubscription,
  noSubscriptionText,
  hasSeveralSegments,
}: TouredSegment): {
  subscriptionCarouselContent: SubscriptionCarouselRow[];
  onboardingTooltipSegments?: TooltipProps;
  carouselPageDotsPositionKey?: string;
} {
  const isTourOn = useFeature('featureFlagShowFrontpageOnboarding');
  const openLink = useLinkOpener();
  const visible = useObservable(tooltipsGroups$).frontpageOnboarding;
  const isFocused = useIsFocusedWhile(Object.values(visible).includes(true));
  const remeasurePosition = useObservable(showOnboardingTooltips$);

  const cards = segment?.content ?? [];
  const inView = cards.find(({ forwardId }) => forwardId !== undefined && forwardId === cardInView);
  const tour = isTourOn
    ? makeTour({
        hasOverview: Boolean(inView?.slot?.onPress),
        hasSeveralCards: cards.length > 1,
        hasSeveralSegments,
        visible,
        isPageInView: isFocused,
        remeasurePosition,
      })
    : {};

  const settingsTooltip = tour.settings;
  useEffect(() => onboardingTooltipSettings$.set(settingsTooltip), [settingsTooltip]);

  const makeRows = () => {
    if (isLoading) return only('loading', makeLoadingSubscriptionCard('subscriptions_carousel_loading'));
    if (segment) return cards.map((card) => makeSubscriptionRow(card, card === inView ? tour : undefined));
    return only(
      'no_subs',
      makeNoSubscriptionsCard(buySubscription, (address) => openLink(address), noSubscriptionText),
    );
  };
  return {
    subscriptionCarouselContent: makeRows(),
    onboardingTooltipSegments: tour.segments,
    carouselPageDotsPositionKey: cards[0] && `header_display_item_${cards[0].key}`,
  };
}
