import { millisecondsInHour } from 'date-fns/constants';

/**
 * Query options for asking a service what an order would do and cost. The answer isn't stale for an hour, since the service
 * refuses the same question once the order is made. By the next day the price may be another.
 */
export const validationOptions = {
  networkMode: 'always',
  retry: false,
  gcTime: 0,
  staleTime: millisecondsInHour,
  // A phone that wakes up may have no network yet.
  refetchOnReconnect: true,
} as const;
