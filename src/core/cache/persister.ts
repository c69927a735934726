import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';
import { parseJson } from '@/core/decoders';
import { keyValueStore } from '@/platform/keyValueStore';
import { handleDates } from './handleDates';
import { maySaveMutation, maySaveQuery } from './neverSaved';
import { reviveWrite } from './restoredWrites';

const storageKey = 'queryCache';
const storage = createAsyncStoragePersister({ storage: keyValueStore, key: storageKey });

/** Dates come back in answers only: keys and the variables of writes keep the texts they were made with. */
async function restoreClient(): Promise<PersistedClient | undefined> {
  const saved = parseJson(await keyValueStore.getItem(storageKey)) as PersistedClient | undefined;
  if (!saved?.clientState) return undefined;
  const { queries, mutations } = saved.clientState;
  for (const { state } of queries) handleDates(state.data);
  const known = await Promise.all(mutations.map(({ mutationKey }) => reviveWrite(mutationKey)));
  saved.clientState.mutations = mutations.filter((_, index) => known[index]);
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
  shouldDehydrateMutation: maySaveMutation,
};
