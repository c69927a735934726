import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { ReactNode } from 'react';
import { AppPackageInfo } from '@/core/appPackage';
import { invalidateAll } from '@/core/cache/freshness';
import { dehydrateOptions, makePersister } from '@/core/cache/persister';
import { queryClient } from '@/core/cache/queryClient';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { cacheOwner } from './cacheOwner';

/** The server's answers, saved on the device for the customer who is logged in. */
export function PersistedCache({
  preferences,
  children,
}: {
  preferences: PreferencesService;
  children: ReactNode;
}) {
  // Another version of the app may expect answers of another shape.
  const getOwner = () => `${AppPackageInfo.version} ${cacheOwner(preferences)}`;
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={{ persister: makePersister(getOwner), buster: getOwner(), dehydrateOptions }}
      // Saved answers are shown until they are refetched, but nothing can be ordered by them: they may lack the last order.
      onSuccess={invalidateAll}
    >
      {children}
    </PersistQueryClientProvider>
  );
}
