import {
  hashKey,
  type QueryClient,
  type QueryFunction,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery,
} from '@tanstack/react-query';
import { useCallback, useEffect, useReducer, useRef } from 'react';

/** The last failure of each query. The cache forgets one without data as soon as it asks again. */
const lastFailures = new Map<string, unknown>();

export const forgetFailures = () => lastFailures.clear();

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

/** The hook of a read. While a failed read is repeated in the background, its error stays on the screen. */
export function useRead(
  getQueryOptions: (...args: unknown[]) => UseQueryOptions,
  clientSlot: number,
  ...args: unknown[]
): UseQueryResult {
  const options = getQueryOptions(...args);
  const result = useQuery(options, args[clientSlot] as QueryClient | undefined);
  const hash = hashKey(options.queryKey);
  const latest = useRef({ result, hash });
  useEffect(() => {
    latest.current = { result, hash };
  });
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);
  // Who asks for another try sees that it is being made. Joining one that is under way changes nothing in the cache.
  const refetch = useCallback<typeof result.refetch>((refetchOptions) => {
    if (lastFailures.delete(latest.current.hash)) drawAnew();
    return latest.current.result.refetch(refetchOptions);
  }, []);
  const added = { queryKey: options.queryKey, refetch };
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
