/*
 * Renders the hook with a faked `fetch` and checks which text `getString` gives afterwards. The
 * remote text shows only after a successful answer with a usable table; otherwise the built-in
 * "Close" stays.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { getString, remoteStrings$ } from './getString';
import { useRemoteStrings } from './useRemoteStrings';

const remote = { rows: { generic_close: { strings: { en: { string: 'Shut' } } } } };

// The failure carries a valid table, so it is the status that keeps it from being used.
test.each([
  ['the operator’s table', 200, JSON.stringify(remote), 'Shut'],
  ['a failure', 500, JSON.stringify(remote), 'Close'],
  ['a text that is no JSON', 200, '<html>', 'Close'],
  ['a table without rows', 200, '{}', 'Close'],
])('%s', async (_, status, body, expected) => {
  remoteStrings$.set(undefined);
  globalThis.fetch = jest.fn(
    async () =>
      ({ ok: status === 200, text: async () => body, json: async () => JSON.parse(body) }) as Response,
  );
  // A new client for each case shares no cached answer, and without retries a failure settles at
  // once.
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Number.POSITIVE_INFINITY } },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  renderHook(() => useRemoteStrings(), { wrapper });
  await waitFor(() => expect(client.getQueryState(['lambda-strings'])?.status).not.toBe('pending'));
  expect(getString('generic_close')).toBe(expected);
});
