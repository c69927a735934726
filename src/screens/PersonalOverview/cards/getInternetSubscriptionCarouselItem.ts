import type { ActionDelegate, InternetSubscription, SubscriptionCarouselItem } from '../types';

interface InternetCard {
  subscription: InternetSubscription;
  /** From 0. */
  subscriptionIndex: number;
  subscriptionsLength: number;
  actionDelegate: ActionDelegate;
}

/** The card of a fixed or fixed-wireless internet subscription. */
export const getInternetSubscriptionCarouselItem = ({
  subscription,
}: InternetCard): SubscriptionCarouselItem => ({
  key: subscription.id,
  forwardId: subscription.id,
  displayItem: { displayText: '' },
  quickActions: [],
});
