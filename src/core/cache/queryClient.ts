import { QueryClient } from '@tanstack/react-query';
import type { ApiError } from '@/core/errors';
import { valueHolder } from '@/core/ValueHolder';

/** Turned on by developers outside production. */
export const disableQueryRetries$ = valueHolder(false);

const maxRetries = 3;
const second = 1000;
const day = 24 * 60 * 60 * second;

/** Client errors (400 to 499) aren't retried, everything else is. */
function shouldRetry(earlierRetries: number, error: unknown): boolean {
  if (disableQueryRetries$.get() || earlierRetries >= maxRetries) return false;
  const status = Number((error as ApiError | null)?.httpStatus);
  return !(status >= 400 && status < 500);
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 60 * second,
      gcTime: day,
      networkMode: 'offlineFirst',
      retry: shouldRetry,
      retryDelay: (earlierRetries) => second * 2 ** earlierRetries,
    },
  },
});
