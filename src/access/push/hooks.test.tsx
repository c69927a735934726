import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import type { ReactNode } from 'react';
import { generateScopesString } from '@/access/scopes';
import { queryClient } from '@/core/cache/queryClient';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import type { AuthRecord } from '@/core/preferences/schema';
import { links } from '@/platform/links';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';
import { device } from '@/platform/simulated-phone/device';
import type { DeliveredMessage, NotificationEvent } from '@/platform/types';
import { handleRemoteMessage } from './handleRemoteMessage';
import { openMessageLink, openWaitingMessageLink } from './messageLinks';
import { setMessageCustomer } from './messageStore';
import { requestNotificationsPermission, useHasNotificationPermission } from './notificationPermission';
import { endPushMessages, useGetRegisterFirebaseMessagingToken } from './registration';
import { useNotificationNavigation } from './useNotificationNavigation';
import { usePrepareMessagingHandlers } from './usePrepareMessagingHandlers';
import { useStoredNotifications } from './useStoredNotifications';

let locator: TestServiceLocator;
let listed: { deviceToken: string }[];
let calls: string[];
let receipts: unknown[];

const wrapper = ({ children }: { children: ReactNode }) => (
  <ServiceLocatorContext value={locator}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </ServiceLocatorContext>
);
const allow = (notificationStatus: 'granted' | 'denied' | 'undetermined') =>
  device.set({ permissions: { notifications: notificationStatus }, permissionAnswer: 'granted' });
const token = () => locator.getPreferencesService().get('messagingDeviceToken');
/** Waits for a number of timers instead of a time, which would be too short on a busy machine. */
const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve));
  });

beforeEach(() => {
  localStorage.clear();
  queryClient.clear();
  locator = new TestServiceLocator();
  [listed, calls, receipts] = [[], [], []];
  allow('granted');
  jest.spyOn(messaging, 'getToken').mockResolvedValue('t1');
  jest.spyOn(axios, 'request').mockImplementation(async ({ method, url = '', data }) => {
    if (url.startsWith('/cend-user-response')) return receipts.push(data);
    const sent = data instanceof FormData ? String(data.get('deviceToken')) : url.split('/')[3];
    if (method === 'GET') return { data: listed };
    calls.push(`${method} ${sent}`);
    return { data: { deviceToken: sent } };
  });
});
afterEach(() => jest.restoreAllMocks());

describe('registration', () => {
  const register = async () => {
    const hook = renderHook(useGetRegisterFirebaseMessagingToken, { wrapper });
    act(() => hook.result.current.registerMessagingToken());
    await settle();
    return hook;
  };

  test('registers a phone that the service doesn’t list; a new token takes the old one’s place', async () => {
    let announce = (_: string) => {};
    jest.spyOn(messaging, 'onTokenRefresh').mockImplementation((listener) => {
      announce = listener;
      return () => {};
    });
    await register();
    expect(calls).toEqual(['POST t1']);
    expect(token()).toBe('t1');
    act(() => announce('t1'));
    act(() => announce('t2'));
    await settle();
    expect(calls.slice(1)).toEqual(['POST t2', 'DELETE t1']);
    expect(token()).toBe('t2');
  });

  test('a listed phone isn’t registered again, and the log-out still removes it', async () => {
    listed = [{ deviceToken: 't1' }];
    // On some phones, asking for the token also calls the listeners for a new one.
    jest.spyOn(messaging, 'onTokenRefresh').mockImplementation((announce) => {
      jest.spyOn(messaging, 'registerDevice').mockImplementation(async () => announce('t1'));
      return () => {};
    });
    jest.spyOn(messaging, 'isDeviceRegistered').mockReturnValue(false);
    await register();
    expect(calls).toEqual([]);
    listed = [];
    await act(() => endPushMessages(locator.getPreferencesService()));
    await settle();
    expect(calls).toEqual(['DELETE t1']);
    expect(token()).toBeUndefined();
    await endPushMessages(locator.getPreferencesService());
    expect(calls).toHaveLength(1);
  });

  test('a log-out in the middle of it leaves nothing registered', async () => {
    const { result } = renderHook(useGetRegisterFirebaseMessagingToken, { wrapper });
    act(() => result.current.registerMessagingToken());
    await waitFor(() => expect(calls).toContain('POST t1'));
    await act(() => endPushMessages(locator.getPreferencesService()));
    expect(calls.at(-1)).toBe('DELETE t1');
    await settle();
    expect(calls.at(-1)).toBe('DELETE t1');
  });

  test('follows the permission: nothing before it, removed when it goes, back when it returns', async () => {
    allow('undetermined');
    renderHook(useHasNotificationPermission, { wrapper });
    await settle();
    await register();
    expect(messaging.getToken).not.toHaveBeenCalled();
    await act(async () => void (await requestNotificationsPermission()));
    await settle();
    expect(token()).toBe('t1');
    allow('denied');
    await act(async () => void (await requestNotificationsPermission()));
    await settle();
    expect(calls).toContain('DELETE t1');
    expect(token()).toBeUndefined();
    allow('granted');
    await act(async () => void (await requestNotificationsPermission()));
    await settle();
    expect(token()).toBe('t1');
  });
});

test('a permission that can’t be read stays as it was and is reported', async () => {
  const { result } = renderHook(useHasNotificationPermission, { wrapper });
  await waitFor(() => expect(result.current).toBe(true));
  jest.spyOn(notifications, 'getSettings').mockRejectedValue(new Error('busy'));
  expect(await act(requestNotificationsPermission)).toBeUndefined();
  expect(result.current).toBe(true);
});

test('an unread message gets one receipt of its arrival, whoever shows the messages', async () => {
  const data = { requestReference: 'r1', item: 'a', more: { a: 1 } };
  const show = async () => {
    const hooks = [1, 2].map(() => renderHook(useStoredNotifications, { wrapper }));
    await settle();
    return hooks;
  };
  await handleRemoteMessage({ messageId: 'm1', sentTime: 0, data: { requestReference: 'no time' } });
  await handleRemoteMessage({
    messageId: 'm2',
    sentTime: 86_400_000,
    notification: { title: 'Invoice' },
    data,
  });
  const [first, second] = await show();
  expect(receipts).toEqual([
    {
      event: 'MSG_DELIVERED',
      requestReference: 'r1',
      timestamp: '1970-01-02T00:00:00.000Z',
      generalInfo: { ...data, more: '{"a":1}' },
    },
  ]);
  // The inbox lists no message without a title, so nobody could read it there.
  expect(first?.result.current[1]).toBe(1);
  await act(async () => first?.result.current[2]('all'));
  await settle();
  expect(second?.result.current[1]).toBe(0);
  expect(receipts).toHaveLength(1);
});

describe('taps', () => {
  const logIn = () => {
    const preferences = locator.getPreferencesService();
    preferences.set('auth', { idToken: '', accessToken: '' } as AuthRecord);
    preferences.set('authScopesInfo', { timestamp: '', appVersion: '', scopes: generateScopesString() });
  };
  const listen = () => {
    const listeners: { tap?: (message: DeliveredMessage) => void } = {};
    jest.spyOn(messaging, 'onNotificationOpenedApp').mockImplementation((listener) => {
      listeners.tap = listener;
      return () => {};
    });
    return listeners;
  };

  test('each tap counts, also one with the same link as before', async () => {
    const listeners = listen();
    const start = { messageId: '0', data: { url: 'dozezizuvar://shop' } };
    jest.spyOn(messaging, 'getInitialNotification').mockResolvedValue(start);
    const { result } = renderHook(useNotificationNavigation, { wrapper });
    await waitFor(() => expect(result.current).toEqual({ link: 'dozezizuvar://shop' }));
    const before = result.current;
    act(() => listeners.tap?.({ messageId: '1', data: { url: 'dozezizuvar://shop' } }));
    await waitFor(() => expect(result.current).not.toBe(before));
    expect(result.current).toEqual(before);
  });

  test.each([
    [{ url: 'dozezizuvar://faktura' }, ['dozezizuvar://faktura']],
    [{ url: 'javascript:alert(1)', openLinkImmediately: 'true' }, []],
    [{ url: 'file:///etc/hosts', openLinkImmediately: 'true' }, []],
  ])('the app’s own notification with %j opens %j', async (data, opened) => {
    let report = (_: NotificationEvent) => {};
    jest.spyOn(notifications, 'onForegroundEvent').mockImplementation((listener) => {
      report = listener;
      return () => {};
    });
    const open = jest.spyOn(links, 'open').mockResolvedValue();
    logIn();
    renderHook(() => usePrepareMessagingHandlers(locator), { wrapper });
    report({ type: 'delivered', notification: { id: '1', data } });
    report({ type: 'press', notification: { id: '1', data } });
    await settle();
    expect(open.mock.calls.flat()).toEqual(opened);
  });

  test('while logged out they wait for the login of whose message it was', async () => {
    const open = jest.spyOn(links, 'open').mockResolvedValue();
    await setMessageCustomer('nora');
    openMessageLink(locator, 'dozezizuvar://testconfig/abc');
    expect(open.mock.calls.flat()).toEqual(['dozezizuvar://testconfig/abc']);
    openMessageLink(locator, 'dozezizuvar://faktura');
    logIn();
    await setMessageCustomer('arne');
    await openWaitingMessageLink(locator, 'arne');
    await openWaitingMessageLink(locator, 'nora');
    expect(open).toHaveBeenCalledTimes(1);

    locator = new TestServiceLocator();
    openMessageLink(locator, 'dozezizuvar://inbox');
    logIn();
    await openWaitingMessageLink(locator, 'arne');
    await openWaitingMessageLink(locator, 'arne');
    expect(open.mock.calls.flat().slice(1)).toEqual(['dozezizuvar://inbox']);
  });
});
