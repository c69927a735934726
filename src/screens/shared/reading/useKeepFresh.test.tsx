import { act, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { useStatus } from '@/api-client';
import { getFreshnessForGoodNews, invalidateAll } from '@/core/cache/freshness';
import { queryClient } from '@/core/cache/queryClient';
import { makeTestApp } from '../testing/makeTestApp';
import { refuse } from '../testing/serveAnswers';
import { useKeepFresh } from './useKeepFresh';

const path = 'GET /ru-ruriv/v1/self-service/status';
const seen: string[] = [];
function SecurityStatus() {
  const status = useStatus();
  useKeepFresh(status.refetch);
  seen.push(getFreshnessForGoodNews(status));
  return null;
}

type App = ReturnType<typeof makeTestApp>;
const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * millisecondsInMinute));

beforeEach(() => jest.useFakeTimers());

test.each<[string, (app: App) => Promise<unknown>, reads: number, states: string[]]>([
  ['read lately', () => pass(5), 1, []],
  ['shown for some time', () => pass(9.5), 2, ['current']],
  // The page isn't drawn again for that.
  ['covered by another page', async ({ navigation }) => act(() => navigation.navigate('Inbox')), 1, []],
  [
    'left and opened again',
    async ({ navigation }) => {
      act(() => navigation.navigate('Inbox'));
      await pass(20);
      act(() => navigation.goBack());
      await pass(0.1);
    },
    2,
    ['reading', 'current'],
  ],
  [
    'read beneath another page after a reload',
    async ({ navigation }) => {
      act(() => navigation.resetRoot({ index: 1, routes: [{ name: 'SecurityStatus' }, { name: 'Inbox' }] }));
      await pass(20);
      act(() => navigation.goBack());
      await pass(0.1);
    },
    3,
    ['reading', 'current'],
  ],
  [
    'refused when read again',
    async ({ answers }) => {
      answers[path] = refuse();
      await pass(9.5);
    },
    2,
    ['unread'],
  ],
  // Last, since it outdates what was read before.
  [
    'followed by a message',
    async () => {
      await pass(1);
      act(() => invalidateAll());
      await pass(0.1);
    },
    2,
    ['reading', 'current'],
  ],
])('good news: an answer %s', async (_, happen, reads, states) => {
  const app = makeTestApp({ [path]: {} });
  jest.spyOn(queryClient, 'invalidateQueries').mockImplementation(() => app.client.invalidateQueries());
  app.show(SecurityStatus);
  await waitFor(() => expect(seen.at(-1)).toBe('current'));
  seen.length = 0;
  await happen(app);
  expect(app.requests).toHaveLength(reads);
  expect(seen).toEqual(expect.arrayContaining(states));
  expect(seen.at(-1)).toBe(states.at(-1));
});
