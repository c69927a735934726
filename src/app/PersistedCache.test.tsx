import { onlineManager } from '@tanstack/react-query';
import { persistQueryClientSave } from '@tanstack/react-query-persist-client';
import { act, render, waitFor } from '@testing-library/react';
import axios from 'axios';
import { AppPackageInfo } from '@/core/appPackage';
import { dehydrateOptions, makePersister } from '@/core/cache/persister';
import { queryClient } from '@/core/cache/queryClient';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { device } from '@/platform/device';
import { PersistedCache } from './PersistedCache';

test('a write of the last run waits for the network when the app starts without one', async () => {
  const request = jest.spyOn(axios, 'request').mockResolvedValue({ data: undefined });
  onlineManager.setOnline(false);
  void queryClient
    .getMutationCache()
    .build(queryClient, { mutationKey: ['updateSettingForLoggedInUser'], mutationFn: async () => {} })
    .execute({ key: 'darkMode', data: { value: 'on' } } as never);
  await persistQueryClientSave({
    queryClient,
    persister: makePersister(() => `${AppPackageInfo.version} `),
    dehydrateOptions,
  });
  queryClient.clear();

  // A new run takes the network for granted.
  onlineManager.setOnline(true);
  device.set({ network: 'offline' });
  render(
    <PersistedCache preferences={new TestServiceLocator().getPreferencesService()}>{null}</PersistedCache>,
  );
  await waitFor(() => expect(queryClient.isMutating()).toBe(1));
  await waitFor(() => expect(onlineManager.isOnline()).toBe(false));
  expect(request).not.toHaveBeenCalled();

  act(() => onlineManager.setOnline(true));
  await waitFor(() => expect(request).toHaveBeenCalledTimes(1));
});
