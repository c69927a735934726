import { defaultShouldDehydrateQuery, type Query } from '@tanstack/react-query';
import { millisecondsInDay } from 'date-fns/constants';
import { isRefused } from '@/core/errors';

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

export const maySaveQuery = (query: Query): boolean =>
  (defaultShouldDehydrateQuery(query) || isLastKnown(query)) &&
  query.state.dataUpdatedAt > lastCrash &&
  // Data with no cache time, such as reserved numbers, mustn't come back after a restart.
  query.gcTime !== 0 &&
  !isBinary(query.state.data) &&
  !query.meta?.isPrivate;
