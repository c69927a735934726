import { messaging } from './messaging';
import { notifications } from './notifications';
import { setPermission, tap } from './testing/notifications';

const own = {
  identifier: '7',
  content: { title: 'Invoice', data: { url: 'a' } },
  trigger: { channelId: 'c' },
};
const byService = {
  identifier: '7',
  content: {
    title: null,
    data: { url: 'a', from: '42', 'google.message_id': '7', 'google.sent_time': '2000', collapse_key: 'no' },
  },
  trigger: { type: 'push', channelId: null },
};

test.each([
  [
    'the app displayed',
    own,
    { messageId: '7', notification: { title: 'Invoice' }, data: { url: 'a' }, sentTime: 1000 },
  ],
  [
    'the system displayed',
    byService,
    { messageId: '7', notification: {}, data: { url: 'a' }, sentTime: 2000 },
  ],
])('a notification that %s starts the app with its message, once', async (_, request, message) => {
  tap(request);
  expect(await messaging.getInitialNotification()).toEqual(message);
  expect(await messaging.getInitialNotification()).toBeNull();
});

test('a tap that reaches the running app is not taken for the one that started it', async () => {
  const [open, report] = [jest.fn(), jest.fn()];
  const ends = [messaging.onNotificationOpenedApp(open), notifications.onForegroundEvent(report)];
  await new Promise((resolve) => setTimeout(resolve));
  tap(own);
  expect(open).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledWith({ type: 'press', notification: expect.objectContaining({ id: '7' }) });
  tap(byService);
  expect(open).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledTimes(1);
  expect(await messaging.getInitialNotification()).toBeNull();
  for (const end of ends) end();
});

test('the system calls notifications refused also before it has asked', async () => {
  const status = async () => (await notifications.getSettings()).authorizationStatus;
  setPermission({ status: 'denied', canAskAgain: true });
  expect(await status()).toBe('notDetermined');
  await notifications.requestPermission({ alert: true, badge: true, sound: true, provisional: false });
  expect(await status()).toBe('denied');
  setPermission({ status: 'granted', canAskAgain: true });
  expect(await status()).toBe('authorized');
});
