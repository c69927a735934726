import { useGetMobileSubscriptions } from '@/api-client';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';

/**
 * The number whose security services are shown: the chosen one, else the primary one, if the customer still has it. It is
 * written as the services list it, so that other pages share what is read of it.
 */
export function useSecurityNumber() {
  const [chosen, choose] = usePreference('selectedSubscriptionMsisdnSecurityScreen');
  const [onboardingValues] = useOnboardingValuesPreference();
  const { data: subscriptions } = useGetMobileSubscriptions();
  const findHeld = (number: string | undefined) =>
    subscriptions ? subscriptions.find(({ msisdn }) => isSameNumber(msisdn, number))?.msisdn : number;
  return { msisdn: findHeld(chosen) || findHeld(onboardingValues?.primaryMobileSubscription), choose };
}
