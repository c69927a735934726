import { useGetMobileSubscriptions } from '@/api-client/index';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';

/** The number whose security services are shown: the chosen one, else the primary one, if the customer still has it. */
export function useSecurityNumber() {
  const [chosen, choose] = usePreference('selectedSubscriptionMsisdnSecurityScreen');
  const [onboardingValues] = useOnboardingValuesPreference();
  const { data: subscriptions } = useGetMobileSubscriptions();
  const isHeld = (number: string | undefined) =>
    !!number && (!subscriptions || subscriptions.some(({ msisdn }) => isSameNumber(msisdn, number)));
  return { msisdn: [chosen, onboardingValues?.primaryMobileSubscription].find(isHeld), choose };
}
