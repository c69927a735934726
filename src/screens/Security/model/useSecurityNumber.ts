import { useGetMobileSubscriptions } from '@/api-client';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';

/** The number whose security services show: the one chosen for that while it is the customer's, else the primary one. */
export function useSecurityNumber() {
  const [chosen, choose] = usePreference('selectedSubscriptionMsisdnSecurityScreen');
  const [onboardingValues] = useOnboardingValuesPreference();
  const { data: subscriptions } = useGetMobileSubscriptions();
  const isGone = !!subscriptions && !subscriptions.some(({ msisdn }) => msisdn === chosen);
  const msisdn = (!isGone && chosen) || onboardingValues?.primaryMobileSubscription;
  return { msisdn, choose };
}
