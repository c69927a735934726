import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';
import { createPortingSubscriptionCard } from './createPortingSubscriptionCard';
import { createSubscriptionCard, type SubscriptionFacts } from './createSubscriptionCard';
import { makeNoSubscriptionsContent } from './makeNoSubscriptionsContent';

interface CardSources {
  /** Missing while they load. */
  mobileSubscriptions?: MobileSubscription[];
  pendingOrders?: PendingOrder[];
  primaryNumber?: string;
  factsOf: (msisdn: string) => SubscriptionFacts;
  showNoMobileSubscriptionCard: boolean;
  /** "No subscription?", unless that isn't certain yet. */
  noSubscriptionText: string;
  actionDelegate: ActionDelegate;
}

/** Numbers on their way here, then the customer's subscriptions with the primary one first. */
export function createSubscriptionCardItems(sources: CardSources): SubscriptionCarouselItem[] {
  const { mobileSubscriptions = [], pendingOrders = [], primaryNumber, factsOf, actionDelegate } = sources;
  const isPrimary = ({ msisdn }: MobileSubscription) => isSameNumber(msisdn, primaryNumber);
  const ordered = [
    ...mobileSubscriptions.filter(isPrimary),
    ...mobileSubscriptions.filter((subscription) => !isPrimary(subscription)),
  ];
  const cards = [
    ...pendingOrders.map((order, index) =>
      createPortingSubscriptionCard(order, { part: index + 1, whole: pendingOrders.length }, actionDelegate),
    ),
    ...ordered.map((subscription, index) => {
      const place = { part: index + 1, whole: ordered.length };
      return createSubscriptionCard(subscription, place, factsOf(subscription.msisdn), actionDelegate);
    }),
  ];
  if (cards.length || !sources.showNoMobileSubscriptionCard) return cards;
  const { buyNewSubscription, trustedLinkOpener } = actionDelegate;
  return [makeNoSubscriptionsContent(buyNewSubscription, trustedLinkOpener, sources.noSubscriptionText)];
}
