import type { Query, QueryClient } from '@tanstack/react-query';

export const isOfService =
  (services: readonly string[]) =>
  ({ queryKey: [path] }: Pick<Query, 'queryKey'>): boolean =>
    typeof path === 'string' && services.some((name) => path.startsWith(`/${name}/`));

/** Invalidates all cached answers of these services. Visible ones are read at once, the others when a screen needs them. */
export const outdateReads = (queryClient: QueryClient, services: readonly string[]): Promise<void> =>
  queryClient.invalidateQueries({ predicate: isOfService(services) });
