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
