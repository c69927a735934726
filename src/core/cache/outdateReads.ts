import type { Query, QueryClient } from '@tanstack/react-query';

export const isOfService =
  (services: readonly string[]) =>
  ({ queryKey: [path] }: Pick<Query, 'queryKey'>): boolean =>
    typeof path === 'string' && services.some((name) => path.startsWith(`/${name}/`));

/** Invalidates what these services have answered. Visible answers are read at once, the others when a screen needs them. */
export function outdateReads(queryClient: QueryClient, services: readonly string[]): Promise<void> {
  const predicate = isOfService(services);
  // By itself a first read that is under way would go on, and bring an answer from before.
  void queryClient.cancelQueries({
    predicate: (query) => query.state.data === undefined && predicate(query),
  });
  return queryClient.invalidateQueries({ predicate });
}
