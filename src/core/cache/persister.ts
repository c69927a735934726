import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';
import { parseJson } from '@/core/decoders';
import { keyValueStore } from '@/platform/keyValueStore';
import { handleDates } from './handleDates';
import { maySaveQuery } from './neverSaved';

const storageKey = 'queryCache';
const storage = createAsyncStoragePersister({ storage: keyValueStore, key: storageKey });

/** Dates come back in answers only: keys keep the texts they were made with. */
async function restoreClient(): Promise<PersistedClient | undefined> {
  const saved = parseJson(await keyValueStore.getItem(storageKey)) as PersistedClient | undefined;
  if (!saved?.clientState) return undefined;
  for (const { state } of saved.clientState.queries) handleDates(state.data);
  return saved;
}

/** Saves the query cache. Each save is marked with its owner at that moment; another's cache is never restored. */
export const makePersister = (getOwner: () => string): Persister => ({
  persistClient: (client) => storage.persistClient({ ...client, buster: getOwner() }),
  restoreClient,
  removeClient: storage.removeClient,
});

export const removeSavedCache = () => storage.removeClient();

export const dehydrateOptions = {
  shouldDehydrateQuery: maySaveQuery,
  // A change is sent now or never; customer settings keep their own record.
  shouldDehydrateMutation: () => false,
};
