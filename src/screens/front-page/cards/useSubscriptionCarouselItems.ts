import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';
import { attempt } from '@/screens/shared/reading/attempt';
import type { ActionDelegate, CarouselRecord, RoamingAbroadResult } from '../types';
import { createErrorCard } from './createErrorCard';
import { createSubscriptionCardItems } from './createSubscriptionCardItems';
import { useSubscriptionFacts } from './useSubscriptionFacts';

export interface SubscriptionCarouselOptions {
  /** Missing while they load. */
  mobileSubscriptions?: MobileSubscription[];
  mobileSubscriptionsIsLoading: boolean;
  pendingOrders?: PendingOrder[];
  error?: unknown;
  actionDelegate: ActionDelegate;
  roamingAbroadResult: Pick<RoamingAbroadResult, 'roamingAbroadInfo' | 'isLoading'>;
  /** Each card then names the user of its subscription. */
  isFamilySubscriptions?: boolean;
  showNoMobileSubscriptionCard: boolean;
  /** "No subscription?", unless that isn't certain yet. */
  noSubscriptionText: string;
}

/** The cards of the mobile or the family segment. */
export function useSubscriptionCarouselItems(options: SubscriptionCarouselOptions): {
  cardItems: CarouselRecord[];
  error?: unknown;
  isLoading: boolean;
  refetch: () => Promise<unknown>;
} {
  const { mobileSubscriptions, roamingAbroadResult, isFamilySubscriptions } = options;
  const [onboardingValues] = useOnboardingValuesPreference();
  const [expiryTimes] = usePreference('cardExpiryTimes');
  const facts = useSubscriptionFacts(mobileSubscriptions, isFamilySubscriptions === true);
  const isLoading = options.mobileSubscriptionsIsLoading || roamingAbroadResult.isLoading || facts.isLoading;
  const { refetch } = facts;
  const cards = attempt(() =>
    createSubscriptionCardItems({
      ...options,
      primaryNumber: onboardingValues?.primaryMobileSubscription,
      factsOf: (msisdn) => {
        const abroad = roamingAbroadResult.roamingAbroadInfo.find((entry) => entry.msisdn === msisdn);
        return { ...facts.factsOf(msisdn), roamingStatus: abroad?.roamingStatus };
      },
    }).filter(({ key }) => isOfferedUntil(expiryTimes[key])),
  );
  const error = options.error ?? cards.error;
  const cardItems = error ? [createErrorCard(1, error)] : (cards.data ?? []);
  return { cardItems, error, isLoading, refetch };
}
