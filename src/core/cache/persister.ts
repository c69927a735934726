import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, type Query } from '@tanstack/react-query';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';
import { millisecondsInDay } from 'date-fns/constants';
import { parseJson } from '@/core/decoders';
import { isRefused } from '@/core/errors';
import { keyValueStore } from '@/platform/keyValueStore';
import { largestStoredText } from '@/platform/largestStoredText';
import { handleDates } from './handleDates';

const storageKey = 'queryCache';

/** The characters saved with each answer: its key and when it was read. */
const overhead = 500;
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
    const size = sizeOf(query.state.data) + overhead;
    if (size > room) return [];
    room -= size;
    return [{ ...query, state: { ...query.state, ...withoutFailure } }];
  });
  return JSON.stringify({ ...client, clientState: { ...client.clientState, queries } });
}

const storage = createAsyncStoragePersister({ storage: keyValueStore, key: storageKey, serialize });

/** Only answers get their dates back: a query is found by its key, which was made with texts. */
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

const isBinary = (data: unknown) =>
  data instanceof ArrayBuffer ||
  ArrayBuffer.isView(data) ||
  (typeof Blob !== 'undefined' && data instanceof Blob);

let lastCrash = 0;

/** For use after a crash: an answer read until now may have caused it, and would do so again after a restart. */
export function stopSavingEarlierAnswers(): void {
  lastCrash = Date.now();
}

/**
 * Where an answer can't be read again, such as on a Wi-Fi without internet, the earlier one is all that the next start has
 * to show. After a day it would mislead.
 */
const isLastKnown = ({ state: { data, dataUpdatedAt, error } }: Query) =>
  data !== undefined && !isRefused(error) && Date.now() - dataUpdatedAt < millisecondsInDay;

const maySave = (query: Query): boolean =>
  (defaultShouldDehydrateQuery(query) || isLastKnown(query)) &&
  query.state.dataUpdatedAt > lastCrash &&
  // Data with no cache time, such as reserved numbers, mustn't come back after a restart.
  query.gcTime !== 0 &&
  !isBinary(query.state.data) &&
  !query.meta?.isPrivate;

export const dehydrateOptions = {
  shouldDehydrateQuery: maySave,
  // A change is sent at once or never. Customer settings, which are sent later, keep a record of their own.
  shouldDehydrateMutation: () => false,
};
