import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { handleRemoteMessage } from '@/access/push/handleRemoteMessage';
import { readMessages, type StoredRemoteMessage } from '@/access/push/messageStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { device } from '@/platform/simulated-phone/device';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type ArrivingRequest, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { InboxScreen } from './InboxScreen';
import { makePushMessages } from './useStoredMessages';

const subscriptions = 'GET /mobile-subscription/v1/';
let app: ReturnType<typeof makeTestApp>;
let clicked: string[];

const show = () => app.show(InboxScreen);

const receive = (id: string) =>
  handleRemoteMessage({
    messageId: id,
    notification: { title: id },
    data: { requestReference: `ref ${id}` },
  });

beforeEach(() => {
  localStorage.clear();
  device.set({ permissions: { notifications: 'granted' } });
  clicked = [];
  app = makeTestApp({
    [subscriptions]: [{}],
    'POST /cend-user-response/v1/': ({ body }: ArrivingRequest) => {
      const { event, requestReference } = body as { event: string; requestReference: string };
      if (event === 'MSG_CLICKED') clicked.push(requestReference);
      return {};
    },
  });
});

test('shown messages are read once the list changes or the user leaves it or the app, with one receipt each', async () => {
  const readFlags = async () => (await readMessages()).map(({ read }) => read);
  await receive('A');
  await receive('B');
  show();
  await screen.findByText('B');
  expect(await readFlags()).toEqual([false, false]);
  await act(() => receive('C'));
  await screen.findByText('C');
  await waitFor(async () => expect(await readFlags()).toEqual([true, true, false]));

  act(() => app.navigation.navigate('RegisterUserScreen'));
  await waitFor(async () => expect(await readFlags()).toEqual([true, true, true]));
  expect(clicked).toEqual(['ref A', 'ref B', 'ref C']);

  // Arrives unseen, under another screen.
  await act(() => receive('D'));
  act(() => app.navigation.goBack());
  await screen.findByText('D');
  expect((await readMessages()).at(-1)?.read).toBe(false);
  act(() => simulatedAppState.setInBackground(true));
  await waitFor(async () => expect((await readMessages()).at(-1)?.read).toBe(true));
  act(() => simulatedAppState.setInBackground(false));
});

test('an empty inbox says so; a customer without subscriptions is shown ways on, once that is known', async () => {
  const { unmount } = show();
  await screen.findByText('No messages');
  unmount();
  for (const [answer, requestsUnderWay] of [[neverAnswer, 1] as const, [refuse(), 0] as const]) {
    app.client.setQueryData([subscriptions.replace('GET ', '')], [], { updatedAt: 1 });
    app.answers[subscriptions] = answer;
    const next = show();
    await waitFor(() => expect(app.client.isFetching()).toBe(requestsUnderWay));
    await screen.findByText('No messages');
    next.unmount();
    app.client.clear();
  }
  app.answers[subscriptions] = [];
  show();
  const button = await screen.findByRole('button', { name: /^See selection/ });
  expect(document.querySelector('[role=button] [role=button], button button')).toBeNull();
  fireEvent.click(button);
  expect(screen.queryByText('No messages')).toBeNull();
  expect(app.navigation.getCurrentRoute()).toMatchObject({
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
      messageId: String(index),
      read: false,
      removedFromInbox: false,
      sentTime,
      notification,
    }));
    expect(makePushMessages(messages, openLink, () => {}).map(({ id }) => id)).toEqual(['2', '3', '1', '0']);
  });
});
