import { QueryClient } from '@tanstack/react-query';
import { millisecondsInDay, millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { forgetFailures } from '@/api-client/scheme/useRead';
import { atLoginEnd } from '@/core/atLoginEnd';
import { type ApiError, getApiErrorInfo } from '@/core/errors';
import { valueHolder } from '@/core/ValueHolder';

/** Turned on by developers outside production. */
export const disableQueryRetries$ = valueHolder(false);

const maxRetries = 3;

/** Client errors (400 to 499) aren't retried, nor what has already taken too long. */
function shouldRetry(earlierRetries: number, error: unknown): boolean {
  if (disableQueryRetries$.get() || earlierRetries >= maxRetries) return false;
  if (getApiErrorInfo(error)?.noAnswer === 'too late') return false;
  const status = Number((error as ApiError | null)?.httpStatus);
  return !(status >= 400 && status < 500);
}

atLoginEnd(forgetFailures);

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: millisecondsInMinute,
      gcTime: millisecondsInDay,
      networkMode: 'offlineFirst',
      retry: shouldRetry,
      retryDelay: (earlierRetries) => millisecondsInSecond * 2 ** earlierRetries,
    },
  },
});
