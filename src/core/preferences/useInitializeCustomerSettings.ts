import { useEffect, useState } from 'react';
import { useGetSettingsForLoggedInUser } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from './usePreference';

/** Merges the customer's settings at the operator into the preferences, once per login. */
export function useInitializeCustomerSettings(enabled: boolean) {
  const preferences = usePreferencesService();
  const isLoggedIn = !!usePreference('auth')[0];
  const isActive = enabled && isLoggedIn;
  const { data, isPending } = useGetSettingsForLoggedInUser(undefined, { query: { enabled: isActive } });
  const [isMerged, setIsMerged] = useState(false);

  useEffect(() => {
    if (!isLoggedIn) setIsMerged(false);
    else if (data && !isMerged) {
      preferences.syncCustomerSettings(data);
      setIsMerged(true);
    }
  }, [data, isLoggedIn, isMerged, preferences]);

  return { isLoading: isActive && isPending, isInitialized: isMerged && !isPending };
}
