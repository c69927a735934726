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

/** Sends a preference to the customer's settings at the operator. A failure is reported; the local value stays. */
export async function mirrorSetting(preferences: PreferencesService, key: PreferenceKey): Promise<void> {
  const value = toSettingText(preferences.get(key));
  try {
    const settingKey = getGetSettingForLoggedInUserQueryKey(key);
    await queryClient.cancelQueries({ queryKey: settingKey });
    queryClient.setQueryData(settingKey, { key, value });
    await queryClient
      .getMutationCache()
      .build(queryClient, getUpdateSettingForLoggedInUserMutationOptions())
      .execute({ key, data: { value } })
      .finally(() => queryClient.invalidateQueries({ queryKey: getGetSettingsForLoggedInUserQueryKey() }));
  } catch (error) {
    reportRefusedSetting(key, error);
  }
}
