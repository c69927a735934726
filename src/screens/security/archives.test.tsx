import { act, screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { LirvoArchiveScreen } from './awareness/LirvoArchiveScreen';
import { TindvoArchiveScreen } from './fraud/TindvoArchiveScreen';

const messages = 'GET /message-center-user-proxy/v1/messages';
const message = { simpleMessageWrapperId: '1', simpleMessage: { messageName: 'False invoices' } };
const articles = 'GET /tindvo/v1/content';
const article = { id: '1', title: 'False parcels' };

test.each([
  ['messages', LirvoArchiveScreen, messages, 'You have no messages', message],
  ['articles', TindvoArchiveScreen, articles, 'No articles available', article],
] as const)('new %s are waited for, or said to be unread', async (_, Screen, read, none, first) => {
  const app = makeTestApp({ [read]: [] });
  // Offline, a failed read is only repeated once the network is back.
  app.client.setDefaultOptions({ queries: { retry: 1, retryDelay: 0, networkMode: 'offlineFirst' } });
  const show = () => app.show(Screen as typeof LirvoArchiveScreen, { msisdn: '42000001' });
  const { unmount } = show();
  await screen.findByText(none);
  unmount();
  await comeBackAfter(90);
  app.answers[read] = refuse();
  show();
  expect(screen.queryByText(none)).toBeNull();
  await press('Try again');
  expect(screen.queryByText(none)).toBeNull();
  let answer = (_: unknown) => {};
  app.answers[read] = () => new Promise((resolve) => (answer = resolve));
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer([first]));
  await screen.findByText(/^False/);

  app.answers[read] = refuse();
  setDevice({ network: 'offline' });
  await comeBackAfter(2);
  await screen.findByText('Try again');
  setDevice({ network: 'wifi' });
  await comeBackAfter(2);
  await screen.findByText('Try again');
  screen.getByText(/^False/);
});
