import {
  type DefaultError,
  hashKey,
  type QueryClient,
  type QueryFunction,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQueries,
  useQuery,
} from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';

/** The last failure of each query. The cache forgets one without data as soon as it asks again. */
const lastFailures = new Map<string, unknown>();
const mountedReads = new Set<() => void>();

/** Who asks for another try sees that it is being made. Joining one that is under way changes nothing in the cache. */
export function forgetFailures(hashes: Iterable<string> = lastFailures.keys()) {
  for (const hash of hashes) lastFailures.delete(hash);
  for (const redraw of mountedReads) redraw();
}

function subscribe(redraw: () => void) {
  mountedReads.add(redraw);
  return () => mountedReads.delete(redraw);
}

const useRedrawOnceForgotten = (hashes: string[]) =>
  useSyncExternalStore(subscribe, () => hashes.filter((hash) => lastFailures.has(hash)).join());

export const noteFailure =
  (read: QueryFunction): QueryFunction =>
  (context) => {
    const answer = Promise.resolve(read(context));
    answer.catch((error) => {
      // A read that ends because its screen was left hasn't failed.
      if (!context.signal.aborted) lastFailures.set(hashKey(context.queryKey), error);
    });
    return answer;
  };

const stillFailed = {
  isError: true,
  isLoadingError: true,
  isLoading: false,
  isPending: false,
  status: 'error',
};

/** While a failed read is repeated in the background, its error stays on the screen. */
function keepFailure(
  result: UseQueryResult,
  added: { queryKey: QueryKey; refetch: UseQueryResult['refetch'] },
): UseQueryResult {
  const hash = hashKey(added.queryKey);
  // The cache tracks which members are read, so the result is neither copied nor written to.
  return new Proxy(result, {
    get(target, member) {
      if (Object.hasOwn(added, member)) return Reflect.get(added, member);
      if (member !== 'error' && !Object.hasOwn(stillFailed, member)) return Reflect.get(target, member);
      const isRepeated =
        target.errorUpdateCount > 0 && target.status === 'pending' && !!lastFailures.get(hash);
      if (!isRepeated) return Reflect.get(target, member);
      return member === 'error' ? lastFailures.get(hash) : Reflect.get(stillFailed, member);
    },
  });
}

/** The hook of a read. */
export function useRead(
  getQueryOptions: (...args: unknown[]) => UseQueryOptions,
  clientSlot: number,
  ...args: unknown[]
): UseQueryResult {
  const options = getQueryOptions(...args);
  const result = useQuery(options, args[clientSlot] as QueryClient | undefined);
  const { queryKey } = options;
  const hash = hashKey(queryKey);
  useRedrawOnceForgotten([hash]);
  const latest = useRef({ result, hash });
  useEffect(() => {
    latest.current = { result, hash };
  });
  const refetch = useCallback<typeof result.refetch>((refetchOptions) => {
    forgetFailures([latest.current.hash]);
    return latest.current.result.refetch(refetchOptions);
  }, []);
  return keepFailure(result, { queryKey, refetch });
}

/** Reads side by side, as many as there are query options. */
export function useReads<Answer, Selected>(
  queries: UseQueryOptions<Answer, DefaultError, Selected>[],
): UseQueryResult<Selected>[] {
  const results: UseQueryResult[] = useQueries({ queries });
  const keys = queries.map(({ queryKey }) => queryKey);
  useRedrawOnceForgotten(keys.map(hashKey));
  return results.map((result, index) => {
    const queryKey = keys[index] ?? [];
    const refetch: typeof result.refetch = (options) => {
      forgetFailures([hashKey(queryKey)]);
      return result.refetch(options);
    };
    return keepFailure(result, { queryKey, refetch }) as UseQueryResult<Selected>;
  });
}
