import { screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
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
] as const)('%s newer than an earlier visit are waited for', async (_, Screen, read, none, first) => {
  const app = makeTestApp({ [read]: [] });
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
  app.answers[read] = [first];
  await press('Try again');
  await screen.findByText(/^False/);
});
