import { useEffect, useEffectEvent } from 'react';
import { useGetMobileSubscriptions, useGetSettingsForLoggedInUser } from '@/api-client';
import { now } from '@/platform/clock';
import { usePreference } from './usePreference';

/** The customer's primary number and address. A number that is missing or no longer theirs gives way to their first. */
export function useOnboardingValuesPreference(sync = false) {
  const [values, setValues] = usePreference('onboardingValues', sync);
  const isLoggedIn = !!usePreference('auth')[0];
  const settings = useGetSettingsForLoggedInUser(undefined, { query: { enabled: isLoggedIn } });
  const { data: subscriptions, status } = useGetMobileSubscriptions();

  const primary = values?.primaryMobileSubscription;
  const isPrimaryKnown = !!primary && subscriptions?.some(({ msisdn }) => msisdn === primary);
  const firstOwn = subscriptions?.find(
    ({ subscriptionType, roles }) => subscriptionType === 'VOICE' && roles?.includes('USER'),
  )?.msisdn;
  const replacement = !settings.isPending && status === 'success' && !isPrimaryKnown ? firstOwn : undefined;

  const replacePrimary = useEffectEvent((primaryMobileSubscription: string) =>
    setValues((current) => ({
      primaryMobileSubscription,
      primaryFixedAddress: current?.primaryFixedAddress,
      lastChanged: new Date(now()),
    })),
  );
  useEffect(() => {
    if (replacement) replacePrimary(replacement);
  }, [replacement]);

  return [values, setValues] as const;
}
