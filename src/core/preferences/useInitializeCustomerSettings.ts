import { useEffect } from 'react';
import { useGetSettingsForLoggedInUser } from '@/api-client';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { mirrorSetting } from './mirrorSetting';
import { usePreference } from './usePreference';

const startedAt = Date.now();

/**
 * Merges the customer's settings at the operator into the preferences, once per login, and sends what was changed
 * before. A list that was saved before the app started doesn't count: it would undo what was changed since on another
 * phone.
 */
export function useInitializeCustomerSettings(enabled: boolean) {
  const preferences = usePreferencesService();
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
    for (const key of preferences.syncCustomerSettings(data)) void mirrorSetting(preferences, key);
  }, [data, dataUpdatedAt, isActive, isLoggedIn, preferences]);

  return { isLoading: isActive && isPending, isInitialized: isMerged && !isPending };
}
