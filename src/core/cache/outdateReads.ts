import type { Query, QueryClient } from '@tanstack/react-query';

export const isOfService =
  (services: readonly string[]) =>
  ({ queryKey: [path] }: Pick<Query, 'queryKey'>): boolean =>
    typeof path === 'string' && services.some((name) => path.startsWith(`/${name}/`));

/** Invalidates cached answers. Visible ones are read at once, the others when a screen needs them. */
export function outdateAnswers(
  queryClient: QueryClient,
  predicate: (query: Query) => boolean = () => true,
): Promise<void> {
  // By itself a first read that is under way would go on, and bring an answer from before.
  void queryClient.cancelQueries({
    predicate: (query) => query.state.data === undefined && predicate(query),
  });
  return queryClient.invalidateQueries({ predicate });
}

/** The same for all answers of these services. */
export const outdateReads = (queryClient: QueryClient, services: readonly string[]): Promise<void> =>
  outdateAnswers(queryClient, isOfService(services));
