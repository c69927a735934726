import type { UseQueryResult } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import { isFromBeforeLastNews } from '@/core/cache/news';

/** What a failed query holds; `failureOf` reads its code and description. */
export type Failure = Error | null | undefined;

/** The failure of a query that has nothing to show; after a failed refresh the earlier answer stays. */
export const failureWithoutData = ({ data, error }: { data?: unknown; error: Failure }): Failure =>
  data === undefined ? error : null;

/**
 * Whether an answer may still come soon. What is not essential isn't waited for once its service has failed, nor
 * when it is asked again later.
 */
export const isAwaited = (query: Pick<UseQueryResult, 'isPending' | 'failureCount' | 'errorUpdateCount'>) =>
  query.isPending && query.failureCount === 0 && query.errorUpdateCount === 0;

/** Joins a request that is under way; by itself the query cache would send a second one. */
export const refetchOnce = (query: {
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
}): Promise<unknown> => query.refetch({ cancelRefetch: false });

/**
 * For pages that customers come back to all the time: asks again only for what was read more than a minute ago, or
 * couldn't be read.
 */
export const refetchOld = (query?: Pick<UseQueryResult, 'dataUpdatedAt' | 'error' | 'refetch'>) =>
  query && (query.error || Date.now() - query.dataUpdatedAt > millisecondsInMinute) && refetchOnce(query);

/** What a query has read, or what was made of several. */
export interface Reading<Data> {
  data: Data | undefined;
  /** Only relevant while there is no data. */
  error: Failure;
  refetch: (options?: { cancelRefetch: boolean }) => Promise<unknown>;
}

/** Combines several reads. There is no data until all parts are read, so that a sum never lacks one. */
export function joinReads<Parts extends unknown[], Joined>(
  reads: readonly [...{ [Index in keyof Parts]: Reading<Parts[Index]> }],
  join: (...parts: Parts) => Joined,
): Reading<Joined> {
  const all: readonly Reading<unknown>[] = reads;
  const parts = all.map(({ data }) => data);
  return {
    data: parts.includes(undefined) ? undefined : join(...(parts as Parts)),
    error: all.map(failureWithoutData).find(Boolean),
    refetch: () => Promise.all(all.map(refetchOnce)),
  };
}

/** "current": read lately. "reading": being read or about to be, for the first time or again. "unread": it couldn't be read. */
export type Freshness = 'current' | 'reading' | 'unread';

/** How long an answer may be used for good news. */
export const newsLifetime = 10 * millisecondsInMinute;

/** Whether it was read within that time, since the app’s start, and after the last message. */
export const isRecent = (readAt: number) =>
  Date.now() - readAt <= newsLifetime && !isFromBeforeLastNews(readAt);

/**
 * Good news, such as "safe" or "nothing new", needs a current answer. One that is too old, that a message may have
 * outdated or whose refetch has failed, may only be used for bad news. Whoever shows news reads them again with
 * `useFollowNews`.
 */
export function getFreshness({
  isSuccess,
  isFetching,
  failureCount,
  dataUpdatedAt,
}: Pick<UseQueryResult, 'isSuccess' | 'isFetching' | 'failureCount' | 'dataUpdatedAt'>): Freshness {
  if (!isSuccess || failureCount) return isFetching ? 'reading' : 'unread';
  return isRecent(dataUpdatedAt) ? 'current' : 'reading';
}
