import type { TooltipProps } from '@/design-system/components/Tooltip';
import type { SubscriptionCarouselRow, SubscriptionSegment } from '../types';

/** The rows of the subscription carousel, with the tour's tooltips at the card in view. */
export const useMakeFrontpageOnboardingTooltips = (
  _segment: SubscriptionSegment | undefined,
  _isLoading: boolean,
  _cardInView: string | undefined,
  _buySubscription: () => void,
  _hasSeveralSegments: boolean,
): {
  subscriptionCarouselContent: SubscriptionCarouselRow[];
  onboardingTooltipSegments?: TooltipProps;
  carouselPageDotsPositionKey?: string;
} => ({ subscriptionCarouselContent: [] });
