import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getUpdateSettingForLoggedInUserMutationOptions, useGetSettingsForLoggedInUser } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { mirrorSetting } from './mirrorSetting';
import { usePreference } from './usePreference';

const startedAt = Date.now();
const { mutationKey } = getUpdateSettingForLoggedInUserMutationOptions();

/**
 * Merges the customer's settings at the operator into the preferences, once per login, and sends what was changed
 * before. A list that was saved before the app started doesn't count, nor one read while a change is on its way: it
 * would undo what was changed since, here or on another phone.
 */
export function useInitializeCustomerSettings(enabled: boolean) {
  const preferences = usePreferencesService();
  const queryClient = useQueryClient();
  const isLoggedIn = !!usePreference('auth')[0];
  const isActive = enabled && isLoggedIn;
  const { data, dataUpdatedAt, isPending } = useGetSettingsForLoggedInUser(undefined, {
    query: { enabled: isActive },
  });
  const isMerged = useObservable(preferences.areSettingsMerged$);

  useEffect(() => {
    if (!isLoggedIn) preferences.areSettingsMerged$.set(false);
    // Another user of this hook may have merged them; doing so again would undo the latest change.
    if (!isActive || !data || dataUpdatedAt < startedAt || preferences.areSettingsMerged$.get()) return;
    // The list is read again once the change has arrived.
    if (queryClient.isMutating({ mutationKey })) return;
    for (const key of preferences.syncCustomerSettings(data)) void mirrorSetting(preferences, key);
  }, [data, dataUpdatedAt, isActive, isLoggedIn, preferences, queryClient]);

  return { isLoading: isActive && isPending, isInitialized: isMerged && !isPending };
}
