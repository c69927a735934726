import { focusManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { millisecondsInDay, millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { UnexpectedAnswer } from '@/api-client/scheme/requestFunction';
import { noteFailures } from '@/api-client/scheme/useRead';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo, isRefused } from '@/core/errors';
import { valueHolder } from '@/core/ValueHolder';

/** Turned on by developers outside production. */
export const disableQueryRetries$ = valueHolder(false);

/** A page that opens shows an answer of this age, and reads an older one again. */
export const staleTime = millisecondsInMinute;

const maxRetries = 3;

/** What is refused isn't retried, nor what has already taken too long. */
function shouldRetry(earlierRetries: number, error: unknown): boolean {
  if (disableQueryRetries$.get() || earlierRetries >= maxRetries) return false;
  return !isRefused(error) && getApiErrorInfo(error)?.noAnswer !== 'too late';
}

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    // The page says only that something couldn't be loaded.
    onError: (error) => {
      if (error instanceof UnexpectedAnswer) captureException(error);
    },
  }),
  defaultOptions: {
    queries: {
      staleTime,
      gcTime: millisecondsInDay,
      networkMode: 'offlineFirst',
      // In the background nobody looks, and the return to the app refetches what is stale.
      refetchOnReconnect: () => focusManager.isFocused(),
      retry: shouldRetry,
      retryDelay: (earlierRetries) => millisecondsInSecond * 2 ** earlierRetries,
    },
  },
});
noteFailures(queryClient.getQueryCache());
