import type { UseQueryResult } from '@tanstack/react-query';

/** The error of a query, if it failed; `failureOf` reads its code and description. */
export type Failure = Error | null | undefined;

/** The error to show in place of an answer. After a failed refetch the page keeps the earlier answer, and shows none. */
export const failureWithoutData = ({ data, error }: { data?: unknown; error: Failure }): Failure =>
  data === undefined ? error : null;

/**
 * Whether the first answer is on its way. A page stops waiting for what it can do without once that has failed, also while
 * it is read again.
 */
export const isAwaited = (query: Pick<UseQueryResult, 'isPending' | 'failureCount' | 'errorUpdateCount'>) =>
  query.isPending && query.failureCount === 0 && query.errorUpdateCount === 0;

/** Joins a request that is under way, where `refetch` by itself would cancel it and send another. */
export const refetchOnce = (query: {
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
}): Promise<unknown> => query.refetch({ cancelRefetch: false });

/** A query, or several that `joinReads` has made one. */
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
