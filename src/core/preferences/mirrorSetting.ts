import {
  getGetSettingForLoggedInUserQueryKey,
  getGetSettingsForLoggedInUserQueryKey,
  getSettingsForLoggedInUser,
  updateSettingForLoggedInUser,
} from '@/api-client';
import { watchLoginEnd } from '@/core/atLoginEnd';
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
  let value = preferences.get(key);
  const send = async () => {
    if (Array.isArray(value)) {
      // Another phone may have changed the list as well.
      const hasLoginEnded = watchLoginEnd();
      const settings = await getSettingsForLoggedInUser();
      // After a log-out, the list would go into the next customer's settings.
      if (hasLoginEnded()) return;
      preferences.syncCustomerSettings(settings.filter((setting) => setting.key === key));
      value = preferences.get(key);
    }
    await updateSettingForLoggedInUser(key, { value: toSettingText(value) });
    preferences.forgetSentChange(key, value);
  };
  try {
    const settingKey = getGetSettingForLoggedInUserQueryKey(key);
    await queryClient.cancelQueries({ queryKey: settingKey });
    queryClient.setQueryData(settingKey, { key, value: toSettingText(value) });
    await queryClient
      .getMutationCache()
      .build(queryClient, { mutationFn: send, scope: { id: `setting ${key}` } })
      .execute(undefined)
      .finally(() => queryClient.invalidateQueries({ queryKey: getGetSettingsForLoggedInUserQueryKey() }));
  } catch (error) {
    reportRefusedSetting(key, error);
  }
}
