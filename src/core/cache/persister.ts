import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';
import { parseJson } from '@/core/decoders';
import { keyValueStore } from '@/platform/keyValueStore';
import { largestStoredText } from '@/platform/largestStoredText';
import { handleDates } from './handleDates';
import { maySaveQuery } from './neverSaved';

const storageKey = 'queryCache';

/** What is saved with each answer: its key and when it was read. */
const frameSize = 500;
const sizes = new WeakMap<object, number>();

/** An answer is the same object until it changes, so it is measured once. */
function sizeOf(answer: unknown): number {
  if (typeof answer !== 'object' || answer === null) return String(answer).length;
  const size = sizes.get(answer) ?? JSON.stringify(answer).length;
  sizes.set(answer, size);
  return size;
}

/** An answer that couldn't be read again comes back without that failure. */
const withoutFailure = { status: 'success', error: null, fetchFailureReason: null } as const;

/**
 * A customer with a hundred numbers has more answers than can be stored. What was read first stays: the next start needs
 * it first, too.
 */
function serialize(client: PersistedClient): string {
  let room = largestStoredText;
  const queries = client.clientState.queries.flatMap((query) => {
    const size = sizeOf(query.state.data) + frameSize;
    if (size > room) return [];
    room -= size;
    return [{ ...query, state: { ...query.state, ...withoutFailure } }];
  });
  return JSON.stringify({ ...client, clientState: { ...client.clientState, queries } });
}

const storage = createAsyncStoragePersister({ storage: keyValueStore, key: storageKey, serialize });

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

export const removeSavedCache = async () => storage.removeClient();

export const dehydrateOptions = {
  shouldDehydrateQuery: maySaveQuery,
  // A change is sent now or never; customer settings keep their own record.
  shouldDehydrateMutation: () => false,
};
