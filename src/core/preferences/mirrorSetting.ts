import {
  getGetSettingForLoggedInUserQueryKey,
  getGetSettingsForLoggedInUserQueryKey,
  getUpdateSettingForLoggedInUserMutationOptions,
} from '@/api-client';
import { queryClient } from '@/core/cache/queryClient';
import { toSettingText } from './customerSettings';
import type { PreferencesService } from './PreferencesService';
import { reportRefusedSetting } from './reportRefusedSetting';
import type { PreferenceKey } from './schema';

/**
 * Sends a preference to the customer's settings at the operator, after earlier changes of the same one. A failure is
 * reported; the local value stays and is sent again after the next start.
 */
export async function mirrorSetting(preferences: PreferencesService, key: PreferenceKey): Promise<void> {
  const value = toSettingText(preferences.get(key));
  try {
    const settingKey = getGetSettingForLoggedInUserQueryKey(key);
    await queryClient.cancelQueries({ queryKey: settingKey });
    queryClient.setQueryData(settingKey, { key, value });
    await queryClient
      .getMutationCache()
      .build(queryClient, {
        ...getUpdateSettingForLoggedInUserMutationOptions(),
        scope: { id: `setting ${key}` },
      })
      .execute({ key, data: { value } })
      .finally(() => queryClient.invalidateQueries({ queryKey: getGetSettingsForLoggedInUserQueryKey() }));
    // A later change has its own request.
    if (toSettingText(preferences.get(key)) === value) preferences.forgetUnsentChange(key);
  } catch (error) {
    reportRefusedSetting(key, error);
  }
}
