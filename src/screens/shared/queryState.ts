import type { UseQueryResult } from '@tanstack/react-query';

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

export { type Freshness, getFreshnessForGoodNews as getFreshness } from '@/core/cache/freshness';
