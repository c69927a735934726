import { useEffect, useState } from 'react';
import { useGetSettingsForLoggedInUser } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from './usePreference';

const startedAt = Date.now();

/**
 * Merges the customer's settings at the operator into the preferences, once per login. A list that was saved before the
 * app started doesn't count: it would undo what was changed since, here or on another phone.
 */
export function useInitializeCustomerSettings(enabled: boolean) {
  const preferences = usePreferencesService();
  const isLoggedIn = !!usePreference('auth')[0];
  const isActive = enabled && isLoggedIn;
  const { data, dataUpdatedAt, isPending } = useGetSettingsForLoggedInUser(undefined, {
    query: { enabled: isActive },
  });
  const [isMerged, setIsMerged] = useState(false);

  useEffect(() => {
    if (!isLoggedIn) setIsMerged(false);
    else if (data && dataUpdatedAt >= startedAt && !isMerged) {
      preferences.syncCustomerSettings(data);
      setIsMerged(true);
    }
  }, [data, dataUpdatedAt, isLoggedIn, isMerged, preferences]);

  return { isLoading: isActive && isPending, isInitialized: isMerged && !isPending };
}
