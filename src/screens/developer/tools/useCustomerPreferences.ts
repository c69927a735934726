import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import {
  getGetSettingsForLoggedInUserQueryKey,
  useCreateSettingForLoggedInUser,
  useDeleteSettingForLoggedInUser,
  useGetSettingsForLoggedInUser,
  useUpdateSettingForLoggedInUser,
} from '@/api-client';
import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import {
  type CustomerPreferenceKey,
  type CustomerPreferences,
  parseCustomerSettings,
  toSettingText,
} from '@/core/preferences/customerSettings';
import { reportRefusedSetting } from '@/core/preferences/reportRefusedSetting';
import { usePreference } from '@/core/preferences/usePreference';
import { now } from '@/platform/clock';

const listKey = getGetSettingsForLoggedInUserQueryKey();

/** Shows a setting in the loaded list before the service has answered. */
const optimisticUpdate =
  (queryClient: QueryClient) =>
  async ({ key, data }: { key: string | number; data: { value: string } }) => {
    const setting: CustomerSetting = { key: String(key), value: data.value, updated: new Date(now()) };
    await queryClient.cancelQueries({ queryKey: listKey });
    queryClient.setQueryData(listKey, (list: CustomerSetting[] | undefined) =>
      list ? list.map((held) => (held.key === setting.key ? setting : held)) : [setting],
    );
  };

/** The settings as the operator keeps them, past the app's own preferences. */
export function useCustomerPreferences() {
  const queryClient = useQueryClient();
  const isLoggedIn = !!usePreference('auth')[0];
  const { data, status, isPending } = useGetSettingsForLoggedInUser(undefined, {
    query: { enabled: isLoggedIn },
  });
  useEffect(() => {
    if (!isLoggedIn) void queryClient.cancelQueries({ queryKey: listKey });
  }, [isLoggedIn, queryClient]);

  const readAgain = {
    onError: (error: unknown, { key }: { key: string | number }) => reportRefusedSetting(key, error),
    onSettled: () => queryClient.invalidateQueries({ queryKey: listKey }),
  };
  const mutation = { ...readAgain, onMutate: optimisticUpdate(queryClient) };
  const update = useUpdateSettingForLoggedInUser({ mutation });
  const create = useCreateSettingForLoggedInUser({ mutation });
  const remove = useDeleteSettingForLoggedInUser({ mutation: readAgain });

  const preferences = parseCustomerSettings(data ?? []);
  const hasCustomerPreference = (key: string) => !!data?.some((setting) => setting.key === key);
  return {
    status,
    isLoading: isPending,
    getAllCustomerPreferences: () => preferences,
    hasCustomerPreference,
    getCustomerPreference: <K extends CustomerPreferenceKey>(key: K): CustomerPreferences[K] =>
      preferences[key],
    setCustomerPreference: (key: CustomerPreferenceKey) => (value: unknown) =>
      (hasCustomerPreference(key) ? update : create).mutate({ key, data: { value: toSettingText(value) } }),
    deleteCustomerPreference: (key: CustomerPreferenceKey) => remove.mutate({ key }),
  };
}
