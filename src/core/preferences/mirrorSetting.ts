import { captureException } from '@/access/captureException';
import { queryClient } from '@/core/cache/queryClient';
import { toError } from '@/core/errors';
import { toSettingText } from './customerSettings';

/** Sends a preference to the customer's settings at the operator. A failure is reported; the local value stays. */
export async function mirrorSetting(key: string, preference: unknown): Promise<void> {
  const value = toSettingText(preference);
  try {
    const api = await import('@/api-client');
    const settingKey = api.getGetSettingForLoggedInUserQueryKey(key);
    await queryClient.cancelQueries({ queryKey: settingKey });
    queryClient.setQueryData(settingKey, { key, value });
    await queryClient
      .getMutationCache()
      .build(queryClient, api.getUpdateSettingForLoggedInUserMutationOptions())
      .execute({ key, data: { value } })
      .finally(() =>
        queryClient.invalidateQueries({ queryKey: api.getGetSettingsForLoggedInUserQueryKey() }),
      );
  } catch (error) {
    // Never with the value: settings hold phone numbers and addresses.
    captureException(new Error('Failed to update customer setting'), {
      errorMessage: toError(error).message,
      key,
    });
  }
}
