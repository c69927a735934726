import { aal3, requiredACRValues$, setNeedsNewACRValues } from '@/access/acrValues';
import { untilTokenEnded } from '@/access/push/registration';
import { queryClient } from '@/core/cache/queryClient';
import { connectionType$ } from '@/core/networkState';
import type { AuthRecord } from '@/core/preferences/schema';
import { files } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';
import { messaging } from '@/platform/messaging';
import { nativePreferencesModule } from '@/platform/preferences';
import { recorder } from '@/platform/recorder';
import { ServiceLocatorImpl } from './ServiceLocatorImpl';

const reports = () =>
  recorder
    .get('crashReporter')
    .flatMap(({ operation, values }) => (operation === 'captureException' ? [String(values[0])] : []));

beforeEach(() => {
  localStorage.clear();
  recorder.clear();
});
afterEach(() => queryClient.clear());

test('a reset gives one new locator, with the developer’s settings and no data of the customer', async () => {
  const locator = await ServiceLocatorImpl.create();
  const preferences = locator.getPreferencesService();
  preferences.set('_devMode', true);
  preferences.set('messagingDeviceToken', 'token');
  queryClient.setQueryData(['/agreements/v1/'], 'hers');
  await keyValueStore.setItem('queryCache', 'hers');
  for (const name of ['1234.pdf', 'vpn_error_1']) localStorage.setItem(`file:${name}`, '');
  setNeedsNewACRValues([aal3], () => {});
  const handOver = jest.fn();
  locator.resetServiceLocator = handOver;
  const vpnDeinit = jest.spyOn(locator.getVpnService(), 'deinit');

  await Promise.all([locator.resetApp({ isLogout: true }), locator.resetApp()]);
  expect(handOver).toHaveBeenCalledTimes(1);
  expect(vpnDeinit.mock.calls).toEqual([[true]]);
  expect(locator.getAuthService().disabled).toBe(true);
  const next = handOver.mock.calls[0][0].getPreferencesService();
  expect([next.get('_devMode'), next.get('messagingDeviceToken')]).toEqual([true, undefined]);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(requiredACRValues$.get()).toEqual([]);
  expect(await keyValueStore.getItem('queryCache')).toBeNull();
  expect(await files.list()).toEqual(['vpn_error_1']);

  next.set('isAbroad', true);
  expect((await ServiceLocatorImpl.create()).getPreferencesService().get('isAbroad')).toBe(true);
  locator.resetServiceLocator(locator);
  expect(handOver).toHaveBeenCalledTimes(1);
});

test('messages to the customer whose login ends no longer reach the phone', async () => {
  const locator = await ServiceLocatorImpl.create();
  const token = await messaging.getToken();
  await locator.resetApp();
  expect(await messaging.getToken()).toBe(token);
  const next = await ServiceLocatorImpl.create();
  next.getPreferencesService().set('auth', { idToken: '' } as AuthRecord);
  await next.resetApp();
  expect(await messaging.getToken()).not.toBe(token);
});

test('after a log-out without a network they no longer do as soon as there is one', async () => {
  const locator = await ServiceLocatorImpl.create();
  locator.getPreferencesService().set('auth', { idToken: '' } as AuthRecord);
  const token = await messaging.getToken();
  const { deleteToken } = messaging;
  const deletion = jest.spyOn(messaging, 'deleteToken').mockRejectedValue(new Error('SERVICE_NOT_AVAILABLE'));
  await locator.resetApp({ isLogout: true });
  await untilTokenEnded();
  expect(await messaging.getToken()).toBe(token);

  connectionType$.set('none');
  const nextToken = untilTokenEnded().then(() => messaging.getToken());
  await new Promise((resolve) => setTimeout(resolve));
  deletion.mockImplementation(deleteToken);
  connectionType$.set('wifi');
  expect(await nextToken).not.toBe(token);
});

test('a failed step ends the reset and is reported; another try still reaches the device’s store', async () => {
  const locator = await ServiceLocatorImpl.create();
  const handOver = jest.fn();
  locator.resetServiceLocator = handOver;
  jest.spyOn(locator.getPermissionsService(), 'deinit').mockImplementationOnce(() => {
    throw new Error('no listener');
  });
  await locator.resetApp();
  expect(handOver).not.toHaveBeenCalled();
  expect(reports()).toEqual(['Error: Error disabling PermissionsService: no listener']);

  await locator.resetApp();
  handOver.mock.calls[0][0].getPreferencesService().set('darkMode', 'on');
  expect((await ServiceLocatorImpl.create()).getPreferencesService().get('darkMode')).toBe('on');
});

test('a full phone, which keeps the saved answers, doesn’t keep the customer logged in', async () => {
  const locator = await ServiceLocatorImpl.create();
  const handOver = jest.fn();
  locator.resetServiceLocator = handOver;
  jest.spyOn(keyValueStore, 'removeItem').mockRejectedValueOnce(new Error('database or disk is full'));
  await locator.resetApp({ isLogout: true });
  expect(handOver).toHaveBeenCalledTimes(1);
});

test('a store that can’t be read ends the reset; another try empties it', async () => {
  const locator = await ServiceLocatorImpl.create();
  const handOver = jest.fn();
  locator.resetServiceLocator = handOver;
  locator.getPreferencesService().set('isAbroad', true);
  jest.spyOn(nativePreferencesModule, 'getPreferences').mockRejectedValueOnce(new Error('locked'));
  await locator.resetApp();
  expect(handOver).not.toHaveBeenCalled();
  await locator.resetApp();
  expect(handOver).toHaveBeenCalledTimes(1);
  expect((await ServiceLocatorImpl.create()).getPreferencesService().get('isAbroad')).toBe(false);
});
