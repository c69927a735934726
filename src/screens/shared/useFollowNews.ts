import { useEffectEvent } from 'react';
import { useOnFocus } from '@/framework/navigation/useOnFocus';
import { newsLifetime } from './queryState';
import { useRefreshOnFocus } from './useRefreshOnFocus';

/** Soon enough for the next answer to arrive before the last one is too old. */
const newsInterval = newsLifetime * 0.9;

/**
 * For news that matter, such as alerts and payments. A tab's screens stay mounted, so these are read again whenever the
 * user comes back, and from time to time while the screen shows.
 */
export function useFollowNews(refetch: () => unknown): void {
  useRefreshOnFocus(refetch);
  const refresh = useEffectEvent(() => void refetch());
  useOnFocus(() => {
    const timer = setInterval(() => refresh(), newsInterval);
    return () => clearInterval(timer);
  });
}
