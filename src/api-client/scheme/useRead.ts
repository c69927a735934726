import {
  type DefaultError,
  hashKey,
  type Query,
  type QueryCache,
  type QueryClient,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQueries,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';

type Options<Answer, Selected> = UseQueryOptions<Answer, DefaultError, Selected>;

/** The last failure of each query. Where a query has no data, the cache forgets its error as soon as it asks again. */
const lastFailures = new WeakMap<Query, DefaultError>();

const findQuery = (client: QueryClient, queryKey: QueryKey) => client.getQueryCache().get(hashKey(queryKey));

/** Has the cache note each failed attempt, also where others follow: without a network, the next one waits for it. */
export const noteFailures = (cache: QueryCache) =>
  cache.subscribe((event) => {
    if (event.type === 'updated' && 'error' in event.action)
      lastFailures.set(event.query, event.action.error);
  });

/** Who asks for another try sees that it is being made, also where they join one that is under way. */
export function forgetFailure(query: Query) {
  lastFailures.delete(query);
  // Has its pages drawn again.
  query.setState({ errorUpdatedAt: Date.now() });
}

function keepFailure<Data>(
  result: UseQueryResult<Data>,
  client: QueryClient,
  queryKey: QueryKey,
): UseQueryResult<Data> {
  // Until something is read of a query, the cache draws the page at each of its changes.
  const { data, isSuccess } = result;
  if (data !== undefined || isSuccess || !result.errorUpdateCount) return result;
  const query = findQuery(client, queryKey);
  const error = result.error ?? (query && lastFailures.get(query));
  if (!query || !error) return result;
  return {
    ...result,
    error,
    status: 'error',
    isError: true,
    isLoadingError: true,
    isLoading: false,
    isPending: false,
    refetch: (options) => {
      forgetFailure(query);
      return result.refetch(options);
    },
  } as UseQueryResult<Data>;
}

/** TanStack's `useQuery`, but a failed read that is repeated in the background keeps its error on the screen. */
export function useRead<Answer, Selected = Answer>(options: Options<Answer, Selected>, client?: QueryClient) {
  const result = useQuery(options, client);
  return keepFailure(result, useQueryClient(client), options.queryKey);
}

/** The same for reads side by side, as many as there are query options. */
export function useReads<Answer, Selected = Answer>(queries: Options<Answer, Selected>[]) {
  const client = useQueryClient();
  const results = useQueries({ queries });
  return queries.map(({ queryKey }, index) =>
    keepFailure(results[index] as UseQueryResult<Selected>, client, queryKey),
  );
}
