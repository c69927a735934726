import { useEffect, useEffectEvent } from 'react';
import { useGetMobileSubscriptions } from '@/api-client';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { now } from '@/platform/clock';
import { usePreference } from './usePreference';

function useNumbers() {
  // The app's root calls this before the login too. The read would fail, and the first page would show its error.
  const isLoggedIn = !!usePreference('auth')[0];
  return useGetMobileSubscriptions({ query: { enabled: isLoggedIn } });
}

/** The customer's primary number and address. If the number is missing or no longer theirs, it is their first one. */
export function useOnboardingValuesPreference(sync = false) {
  const [stored, setValues] = usePreference('onboardingValues', sync);
  const { data: subscriptions } = useNumbers();
  const primary = stored?.primaryMobileSubscription;
  const isPrimaryKnown = !!primary && subscriptions?.some(({ msisdn }) => isSameNumber(msisdn, primary));
  const firstOwn = subscriptions?.find(
    ({ subscriptionType, roles }) => subscriptionType === 'VOICE' && roles?.includes('USER'),
  )?.msisdn;
  const values =
    isPrimaryKnown || !firstOwn
      ? stored
      : { primaryFixedAddress: stored?.primaryFixedAddress, primaryMobileSubscription: firstOwn };
  return [values, setValues] as const;
}

/** Stores that first number, so that it stays the primary one when others are added. Used only at the app's root. */
export function useStorePrimaryNumber(isMirrored: boolean): void {
  const isMerged = useObservable(usePreferencesService().areSettingsMerged$);
  const [stored, store] = usePreference('onboardingValues');
  const [values] = useOnboardingValuesPreference();
  const replacement =
    values?.primaryMobileSubscription === stored?.primaryMobileSubscription
      ? undefined
      : values?.primaryMobileSubscription;
  // A cached list may lack a number that the customer has chosen on another phone.
  const { isStale } = useNumbers();
  // Before the operator's settings are merged, the customer's choice may be missing here.
  const mayStore = !isStale && (!isMirrored || isMerged);
  const storeReplacement = useEffectEvent(() => values && store({ ...values, lastChanged: new Date(now()) }));
  useEffect(() => {
    if (replacement && mayStore) storeReplacement();
  }, [replacement, mayStore]);
}
