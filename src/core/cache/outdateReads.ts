import type { QueryClient } from '@tanstack/react-query';

/** Invalidates all cached answers of these services. Visible ones are read at once, the others when a screen needs them. */
export const outdateReads = (queryClient: QueryClient, services: readonly string[]) =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [path] }) =>
      typeof path === 'string' && services.some((name) => path.startsWith(`/${name}/`)),
  });
