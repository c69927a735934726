import type { SubscriptionCarouselItem } from '../types';

/** The "explore plans" card of a customer with nothing to show. */
export const makeNoSubscriptionsContent = (
  _onPressMobile: () => void,
  _openLink: (address: string) => void,
): SubscriptionCarouselItem => ({ key: 'no_subs_slot', displayItem: { displayText: '' }, quickActions: [] });
