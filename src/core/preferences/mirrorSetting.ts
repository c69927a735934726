import {
  getGetSettingForLoggedInUserQueryKey,
  getGetSettingsForLoggedInUserQueryKey,
  getUpdateSettingForLoggedInUserMutationOptions,
} from '@/api-client';
import { queryClient } from '@/core/cache/queryClient';
import { toSettingText } from './customerSettings';
import { reportRefusedSetting } from './reportRefusedSetting';

/** Sends a preference to the customer's settings at the operator. A failure is reported; the local value stays. */
export async function mirrorSetting(key: string, preference: unknown): Promise<void> {
  const value = toSettingText(preference);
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
