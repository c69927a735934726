import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { ReactNode } from 'react';
import { dehydrateOptions, makePersister } from '@/core/cache/persister';
import { queryClient } from '@/core/cache/queryClient';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { cacheOwner } from './cacheOwner';

// Not awaited by the provider: the saved answers show while the writes of the last run go out.
const refresh = () => {
  void queryClient.resumePausedMutations().then(() => queryClient.invalidateQueries());
};

/** The server's answers, saved on the device for the customer who is logged in. */
export function PersistedCache({
  preferences,
  children,
}: {
  preferences: PreferencesService;
  children: ReactNode;
}) {
  const getOwner = () => cacheOwner(preferences);
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={{ persister: makePersister(getOwner), buster: getOwner(), dehydrateOptions }}
      onSuccess={refresh}
    >
      {children}
    </PersistQueryClientProvider>
  );
}
