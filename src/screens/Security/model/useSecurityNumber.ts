import { useGetMobileSubscriptions } from '@/api-client';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { usePreference } from '@/core/preferences/usePreference';
import { usePossiblePrimarySubscriptions } from '@/screens/subscriptions/model/usePossiblePrimarySubscriptions';

/** The number whose security services are shown: the chosen one, else the primary one, if the customer still has it. */
export function useSecurityNumber() {
  const [chosen, choose] = usePreference('selectedSubscriptionMsisdnSecurityScreen');
  const [onboardingValues] = useOnboardingValuesPreference();
  const { data: subscriptions } = useGetMobileSubscriptions();
  const { data: possible } = usePossiblePrimarySubscriptions();
  const isHeld = (number: string | undefined) =>
    !!number && (!subscriptions || subscriptions.some(({ msisdn }) => msisdn === number));
  // Without a plan for calls there may be no primary number.
  const msisdn = [chosen, onboardingValues?.primaryMobileSubscription].find(isHeld) ?? possible?.[0]?.msisdn;
  return { msisdn, choose };
}
