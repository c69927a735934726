import { queryClient } from '@/core/cache/queryClient';
import { keyValueStore } from '@/platform/keyValueStore';
import { recorder } from '@/platform/recorder';
import { device } from '@/platform/simulated-phone/device';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import type { DeliveredMessage } from '@/platform/types';
import { handleEventMessage, handleRemoteMessage, keepShownMessage } from './handleRemoteMessage';
import {
  changeMessages,
  readMessages,
  remoteMessagesVersion$,
  type StoredRemoteMessage,
  setMessageCustomer,
} from './messageStore';
import { getDeepLinkOrURL } from './pushData';

const shown = () => recorder.get('notifications').map(({ values }) => values[0]);
const push = (id: string, data: DeliveredMessage['data'] = {}, title?: string): DeliveredMessage => ({
  messageId: id,
  data,
  notification: title ? { title } : undefined,
});
const options = (record: object) => JSON.stringify(record);
const setAll = (fields: Partial<StoredRemoteMessage>) =>
  changeMessages((messages) => messages.map((message) => ({ ...message, ...fields })));

beforeEach(() => {
  localStorage.clear();
  recorder.clear();
  device.set({ permissions: { notifications: 'granted' } });
});

test('a message delivered twice is one entry; removed and delivered again it is a new one', async () => {
  const message = push('1', { item: 'a', quite: 'false', notifee_options: options({ title: 'Hei' }) });
  await Promise.all([handleRemoteMessage(message), handleRemoteMessage(message)]);
  expect(await readMessages()).toMatchObject([
    { messageId: expect.stringMatching(/^1_\d{10}$/), originalMessageId: '1', read: false },
  ]);
  expect(shown()).toHaveLength(1);
  await setAll({ read: true, removedFromInbox: true });
  await handleRemoteMessage(message);
  const [old, added] = await readMessages();
  expect(added).toMatchObject({ originalMessageId: '1', read: false, removedFromInbox: false });
  expect(added?.messageId).not.toBe(old?.messageId);
});

test('changes at the same time all last', async () => {
  await handleRemoteMessage(push('1'));
  await Promise.all([handleRemoteMessage(push('2')), setAll({ read: true }), handleRemoteMessage(push('3'))]);
  expect((await readMessages()).map(({ read }) => read)).toEqual([true, true, false]);
});

test('what can’t be read is replaced; a failed change neither loses messages nor stops the next', async () => {
  await keyValueStore.setItem('remoteMessages', '{"not":"a list"}');
  await handleRemoteMessage(push('1'));
  const version = remoteMessagesVersion$.get();
  const getItem = jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(handleRemoteMessage(push('2'))).rejects.toThrow('locked');
  expect(remoteMessagesVersion$.get()).toBe(version);
  getItem.mockRestore();
  await handleRemoteMessage(push('3'));
  expect((await readMessages()).map(({ originalMessageId }) => originalMessageId)).toEqual(['1', '3']);
  expect(remoteMessagesVersion$.get()).toBe(version + 1);
});

test('the oldest messages make way before they are more than Android’s store can read back', async () => {
  const old = { read: true, removedFromInbox: true, data: { notifee_options: 'x'.repeat(4000) } };
  const many = Array.from({ length: 500 }, (_, index) => ({ ...old, messageId: `old ${index}` }));
  await changeMessages(() => many);
  await handleRemoteMessage(push('new'));
  // With room for the next ones.
  expect((await keyValueStore.getItem('remoteMessages'))?.length).toBeLessThan(1_750_000);
  expect((await readMessages()).slice(-2)).toMatchObject([
    { messageId: 'old 499' },
    { originalMessageId: 'new' },
  ]);
});

test.each<[string, DeliveredMessage, boolean]>([
  ['asks for it', push('1', { quite: 'false', notifee_options: options({ title: 'A' }) }), true],
  ['asks with a real boolean', push('1', { quite: false as never, notifee_options: options({}) }, 'A'), true],
  ['says nothing', push('1', { notifee_options: options({ title: 'A' }) }), false],
  ['wants quiet', push('1', { quite: 'true', notifee_options: options({ title: 'A' }) }, 'A'), false],
  ['has no options', push('1', { quite: 'false' }, 'A'), false],
  ['has options that aren’t JSON', push('1', { quite: 'false', notifee_options: '{' }), false],
])('a message is shown when it %s', async (_, message, isShown) => {
  await handleRemoteMessage(message);
  expect(await readMessages()).toHaveLength(1);
  expect(shown()).toMatchObject(isShown ? [{ title: 'A' }] : []);
  expect(recorder.get('crashReporter')).toHaveLength(message.data?.notifee_options === '{' ? 1 : 0);
});

test('what the system shows while the app is away isn’t shown twice', async () => {
  const data = { quite: 'false', notifee_options: options({ title: 'A' }) };
  simulatedAppState.setInBackground(true);
  await handleRemoteMessage(push('1', data, 'A'));
  expect(shown()).toHaveLength(0);
  await handleRemoteMessage(push('2', data));
  expect(shown()).toHaveLength(1);
  simulatedAppState.setInBackground(false);
});

test('a notification’s events and taps are news, and store its message, only when it never was', async () => {
  const url = 'dozezizuvar://faktura';
  const isOutdated = () => queryClient.getQueryState(['status'])?.isInvalidated;
  for (const record of [{ title: 'A' }, { title: 'B', id: 'own' }]) {
    await handleRemoteMessage(push(record.title, { url, quite: 'false', notifee_options: options(record) }));
    const notification = shown().at(-1) as Parameters<typeof handleEventMessage>[0];
    expect(getDeepLinkOrURL(notification?.data)).toBe(url);
    await setAll({ removedFromInbox: true });
    queryClient.setQueryData(['status'], 'safe');
    await handleEventMessage(notification);
    await keepShownMessage(push(record.title));
    expect(isOutdated()).toBe(false);
  }
  expect(await readMessages()).toHaveLength(2);
  await handleEventMessage({ id: 'new', title: 'C', data: { count: 2 } });
  expect(isOutdated()).toBe(true);
  expect((await readMessages())[2]).toMatchObject({
    originalMessageId: 'new',
    notification: { title: 'C' },
    data: { count: '2' },
  });
});

test('each customer has their own messages, also those that come after the log-out', async () => {
  const ownersOf = async () =>
    (await readMessages()).map(({ originalMessageId, customer }) => [originalMessageId, customer]);
  await handleRemoteMessage(push('early'));
  await setMessageCustomer('nora');
  await handleRemoteMessage(push('1'));
  await setMessageCustomer('arne');
  // Arne taps a notification that Nora has left.
  await keepShownMessage(push('early'));
  await handleRemoteMessage(push('1'));
  await setMessageCustomer('nora');
  expect(await ownersOf()).toEqual([
    ['early', 'nora'],
    ['1', 'nora'],
    ['1', 'arne'],
  ]);
});

test.each([
  [{ url: 'dozezizuvar://faktura' }, 'dozezizuvar://faktura'],
  [{ url: ' dozezizuvar://faktura ' }, 'dozezizuvar://faktura'],
  [{ url: 'https://veltrum.example' }, 'dozezizuvar://inbox'],
  [{ url: 'https://veltrum.example', openLinkImmediately: 'true' }, 'https://veltrum.example'],
  [{ url: 'https://veltrum.example', openLinkImmediately: 'false' }, 'dozezizuvar://inbox'],
  [{ url: '', openLinkImmediately: 'true' }, 'dozezizuvar://inbox'],
  [undefined, 'dozezizuvar://inbox'],
])('a tap on %j leads to %s', (data, link) => expect(getDeepLinkOrURL(data)).toBe(link));
