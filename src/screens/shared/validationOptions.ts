/**
 * Query options for asking a service what an order would do. The answer isn't refreshed while the screen is open: after
 * the order the validation would fail.
 */
export const validationOptions = {
  networkMode: 'always',
  retry: false,
  gcTime: 0,
  staleTime: Number.POSITIVE_INFINITY,
} as const;
