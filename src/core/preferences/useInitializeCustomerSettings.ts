import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { getUpdateSettingForLoggedInUserMutationOptions, useGetSettingsForLoggedInUser } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { PreferencesService } from './PreferencesService';
import { usePreference } from './usePreference';

const startedAt = Date.now();
/** Logins whose settings have been merged. Merging again after a remount would undo the latest change. */
const merged = new WeakSet<PreferencesService>();
const { mutationKey } = getUpdateSettingForLoggedInUserMutationOptions();

/**
 * Merges the customer's settings at the operator into the preferences, once per login. A list that was saved before the
 * app started doesn't count, nor one read while a change is on its way: it would undo what was changed since, here or
 * on another phone.
 */
export function useInitializeCustomerSettings(enabled: boolean) {
  const preferences = usePreferencesService();
  const queryClient = useQueryClient();
  const isLoggedIn = !!usePreference('auth')[0];
  const isActive = enabled && isLoggedIn;
  const { data, dataUpdatedAt, isPending } = useGetSettingsForLoggedInUser(undefined, {
    query: { enabled: isActive },
  });
  const [isMerged, setIsMerged] = useState(() => merged.has(preferences));

  useEffect(() => {
    if (!isLoggedIn) {
      merged.delete(preferences);
      setIsMerged(false);
    } else if (isActive && data && dataUpdatedAt >= startedAt && !isMerged) {
      if (!merged.has(preferences)) {
        // The list is read again once the change has arrived.
        if (queryClient.isMutating({ mutationKey })) return;
        preferences.syncCustomerSettings(data);
        merged.add(preferences);
      }
      setIsMerged(true);
    }
  }, [data, dataUpdatedAt, isActive, isLoggedIn, isMerged, preferences, queryClient]);

  return { isLoading: isActive && isPending, isInitialized: isMerged && !isPending };
}
