import { defaultShouldDehydrateQuery, type Query } from '@tanstack/react-query';

const isBinary = (data: unknown) =>
  data instanceof ArrayBuffer ||
  ArrayBuffer.isView(data) ||
  (typeof Blob !== 'undefined' && data instanceof Blob);

let lastCrash = 0;

/** For use after a crash: an answer read until now may have caused it, and would do so again after a restart. */
export function stopSavingEarlierAnswers(): void {
  lastCrash = Date.now();
}

export const maySaveQuery = (query: Query): boolean =>
  defaultShouldDehydrateQuery(query) &&
  query.state.dataUpdatedAt > lastCrash &&
  // Data with no cache time, such as reserved numbers, mustn't come back after a restart.
  query.gcTime !== 0 &&
  !isBinary(query.state.data) &&
  !query.meta?.isPrivate;
