import { renderHook, waitFor } from '@testing-library/react-native';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { notifications } from '@/platform/notifications';
import { channels, topics, tray } from '@/platform/testing/notifications';
import { setMessageCustomer } from './messageStore';
import { usePrepareMessagingHandlers } from './usePrepareMessagingHandlers';

test('the open app shows messages while the messaging service hangs, and its start doesn’t remove them', async () => {
  topics.subscribe = () => new Promise(() => {});
  const locator = new TestServiceLocator();
  await renderHook(() => usePrepareMessagingHandlers(locator));
  await waitFor(() => expect([...channels]).toEqual(['remote_notifications']));
  await notifications.display({ id: '1', title: 'Invoice', body: 'It is ready' });
  notifications.setBadgeCount(0);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(tray).toMatchObject([{ content: { title: 'Invoice' } }]);
});

test('what the system shows of a customer’s messages is gone once another one logs in', async () => {
  await setMessageCustomer('nora');
  tray.push({ identifier: '2', content: { title: 'Invoice' }, trigger: null });
  await setMessageCustomer('nora');
  expect(tray).not.toEqual([]);
  await setMessageCustomer('arne');
  expect(tray).toEqual([]);
});
