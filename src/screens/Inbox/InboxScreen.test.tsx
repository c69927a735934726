import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { handleRemoteMessage } from '@/access/push/handleRemoteMessage';
import { readMessages, type StoredRemoteMessage } from '@/access/push/messageStore';
import { queryClient } from '@/core/cache/queryClient';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { networkState$ } from '@/core/networkState';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { InboxScreen } from './InboxScreen';
import { makePushMessages } from './useStoredMessages';

// The whole screen is drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

const Stack = createNativeStackNavigator<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Nothing = () => null;
let locator: TestServiceLocator;
let subscriptions: object[] | Promise<never>;
let clicked: string[];

function show() {
  const container = createNavigationContainerRef<ParamListBase>();
  const routes = [{ name: 'PersonalOverview' }, { name: 'Inbox' }];
  const { unmount } = render(
    <ServiceLocatorContext value={locator}>
      <QueryClientProvider client={queryClient}>
        <SafeAreaProvider initialMetrics={metrics}>
          <KvadraProvider>
            <NavigationContainer ref={container} initialState={{ index: 1, routes }}>
              <Stack.Navigator>
                {['PersonalOverview', 'RegisterUserScreen', 'AvailableSubscriptionsScreen'].map((name) => (
                  <Stack.Screen key={name} name={name} component={Nothing} />
                ))}
                <Stack.Screen name="Inbox">
                  {({ navigation }) => <InboxScreen navigation={navigation as never} />}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </KvadraProvider>
        </SafeAreaProvider>
      </QueryClientProvider>
    </ServiceLocatorContext>,
  );
  return { container, unmount };
}

const receive = (id: string) =>
  handleRemoteMessage({
    messageId: id,
    notification: { title: id },
    data: { requestReference: `ref ${id}` },
  });

beforeEach(() => {
  localStorage.clear();
  queryClient.clear();
  networkState$.set({ isConnected: true, isNotOnWifi: false });
  device.set({ permissions: { notifications: 'granted' } });
  locator = new TestServiceLocator();
  subscriptions = [{}];
  clicked = [];
  jest.spyOn(axios, 'request').mockImplementation(async ({ url, data }) => {
    if (url?.startsWith('/mobile-subscription')) return { data: await subscriptions };
    const { event, requestReference } = data as { event: string; requestReference: string };
    if (event === 'MSG_CLICKED') clicked.push(requestReference);
    return {};
  });
});
afterEach(() => jest.restoreAllMocks());

test('shown messages are read once the list changes or the user leaves, with one receipt each', async () => {
  const readFlags = async () => (await readMessages()).map(({ read }) => read);
  await receive('A');
  await receive('B');
  const { container } = show();
  await screen.findByText('B');
  expect(await readFlags()).toEqual([false, false]);
  await act(() => receive('C'));
  await screen.findByText('C');
  await waitFor(async () => expect(await readFlags()).toEqual([true, true, false]));

  act(() => container.navigate('RegisterUserScreen'));
  await waitFor(async () => expect(await readFlags()).toEqual([true, true, true]));
  expect(clicked).toEqual(['ref A', 'ref B', 'ref C']);

  // Arrives unseen, under another screen.
  await act(() => receive('D'));
  act(() => container.goBack());
  await screen.findByText('D');
  expect((await readMessages()).at(-1)?.read).toBe(false);
});

test('an empty inbox says so; a customer without subscriptions is shown ways on, once that is known', async () => {
  const { unmount } = show();
  await screen.findByText('No messages');
  unmount();
  queryClient.clear();
  subscriptions = new Promise(() => {});
  const next = show();
  await screen.findByText('No messages');
  next.unmount();
  queryClient.clear();
  subscriptions = [];
  const { container } = show();
  const button = await screen.findByRole('button', { name: /^See selection/ });
  expect(document.querySelector('[role=button] [role=button], button button')).toBeNull();
  fireEvent.click(button);
  expect(screen.queryByText('No messages')).toBeNull();
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'AvailableSubscriptionsScreen',
    params: { usePendingOrder: false },
  });
});

test('an inbox that can’t be read says so, and reads again when asked', async () => {
  await receive('A');
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('locked'));
  show();
  await screen.findByText("We couldn't load the data");
  expect(screen.queryByText('No messages')).toBeNull();
  read.mockRestore();
  fireEvent.click(screen.getByRole('button', { name: /^Try again/ }));
  await screen.findByText('A');
});

test('the card that asks for notifications stays away once closed', async () => {
  device.set({ permissions: { notifications: 'denied' } });
  const { unmount } = show();
  await screen.findByRole('button', { name: 'Activate push notifications' });
  fireEvent.click(screen.getByRole('button', { name: /close|dismiss/i }));
  await screen.findByText('No messages');
  unmount();
  show();
  await screen.findByText('No messages');
});

describe('what a message shows', () => {
  const openLink = jest.fn();
  const make = (fields: Partial<StoredRemoteMessage>, options?: object) => {
    const data = { ...fields.data, ...(options && { notifee_options: JSON.stringify(options) }) };
    const stored = { messageId: '1', read: false, removedFromInbox: false, ...fields, data };
    return makePushMessages([stored], openLink, () => {})[0];
  };
  const notification = { title: 'T', body: 'B' };

  test.each<[string, ReturnType<typeof make>, object | undefined]>([
    ['its own words', make({ notification }), { title: 'T', description: 'B', button: undefined }],
    [
      'its options first',
      make({ notification }, { title: 'O', body: 'P' }),
      { title: 'O', description: 'P' },
    ],
    ['nothing without a title', make({ data: { url: 'a' } }, { body: 'P' }), undefined],
    ['nothing once removed', make({ notification, removedFromInbox: true }), undefined],
    [
      'the picture of its data',
      make({ notification, data: { image: 'a' } }, { imageUrl: 'b', image: 'c' }),
      { imageUrl: 'a' },
    ],
    ['a usual button', make({ notification }, { url: 'u' }), { button: { title: 'Read more' } }],
    [
      'a button of its own',
      make({ notification, data: { url: 'u', cta: 'Go' } }),
      { button: { title: 'Go' } },
    ],
  ])('%s', (_, message, expected) => {
    if (expected) expect(message).toMatchObject(expected);
    else expect(message).toBeUndefined();
  });

  test('newest first, those without a time last', () => {
    const messages = [undefined, 1, 3, 2].map((sentTime, index) => ({
      ...{ messageId: String(index), read: false, removedFromInbox: false },
      ...{ sentTime, notification },
    }));
    expect(makePushMessages(messages, openLink, () => {}).map(({ id }) => id)).toEqual(['2', '3', '1', '0']);
  });
});
