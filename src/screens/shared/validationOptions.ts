import { millisecondsInHour } from 'date-fns/constants';

/**
 * Query options for asking a service what an order would do. The answer isn't refreshed soon: after the order the
 * validation would fail. But who comes back to the screen the next day may meet another price.
 */
export const validationOptions = {
  networkMode: 'always',
  retry: false,
  gcTime: 0,
  staleTime: millisecondsInHour,
  // A phone that wakes up may have no network yet.
  refetchOnReconnect: true,
} as const;
