import type { UseQueryResult } from '@tanstack/react-query';
import { useEffectEvent } from 'react';
import { recentTime } from '@/core/cache/freshness';
import { staleTime } from '@/core/cache/queryClient';
import { useOnFocus } from '@/framework/navigation/useOnFocus';
import { refetchOnce } from './queryState';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/**
 * For what matters as soon as it changes, such as alerts and payments: calls `refetch` whenever the customer comes back to
 * the screen, since a tab's screens stay mounted, and from time to time while it shows.
 */
export function useKeepFresh(refetch: () => unknown): void {
  useRefreshOnFocus(refetch);
  const refresh = useEffectEvent(() => void refetch());
  useOnFocus(() => {
    // Soon enough for the next answer to arrive while the last one is still recent.
    const timer = setInterval(() => refresh(), recentTime * 0.9);
    return () => clearInterval(timer);
  });
}

/** For pages that customers come back to all the time: refetches only what is stale or couldn't be read. */
export const refetchStale = (query?: Pick<UseQueryResult, 'dataUpdatedAt' | 'error' | 'refetch'>) =>
  query && (query.error || Date.now() - query.dataUpdatedAt > staleTime) && refetchOnce(query);
