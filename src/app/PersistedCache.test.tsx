import { useQuery } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { wait } from '@/core/wait';
import { keyValueStore } from '@/platform/keyValueStore';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { neverAnswer } from '@/screens/shared/testing/serveAnswers';
import { PersistedCache } from './PersistedCache';

const preferences = new PreferencesService(new InMemoryPreferenceStore());
const wrapper = ({ children }: { children: ReactNode }) => (
  <PersistedCache preferences={preferences}>{children}</PersistedCache>
);

function usePrice() {
  const price = useQuery({ queryKey: ['price'], queryFn: neverAnswer });
  return { data: price.data, areCurrent: checkAmounts(price).areCurrent };
}

const closeApp = () => {
  cleanup();
  queryClient.clear();
};

test('after a restart the last answer shows, but nothing is ordered by it', async () => {
  const { result: before } = renderHook(usePrice, { wrapper });
  await act(() => wait(5));
  await act(async () => queryClient.setQueryData(['price'], 49));
  await waitFor(() => expect(before.current).toEqual({ data: 49, areCurrent: true }));
  await waitFor(async () => expect(await keyValueStore.getItem('queryCache')).toContain('49'));
  closeApp();
  const { result: after } = renderHook(usePrice, { wrapper });
  await waitFor(() => expect(after.current).toEqual({ data: 49, areCurrent: false }));
  closeApp();
});
