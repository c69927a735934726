import { useGetMobileSubscriptions } from '@/api-client';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';

/** The number whose security services are shown: the chosen one if the customer still has it, else the primary one. */
export function useSecurityNumber() {
  const [chosen, choose] = usePreference('selectedSubscriptionMsisdnSecurityScreen');
  const [onboardingValues] = useOnboardingValuesPreference();
  const { data: subscriptions } = useGetMobileSubscriptions();
  const isOwned = !subscriptions || subscriptions.some(({ msisdn }) => msisdn === chosen);
  const msisdn = (isOwned && chosen) || onboardingValues?.primaryMobileSubscription;
  return { msisdn, choose };
}
