import { onlineManager, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { stopSavingEarlierAnswers } from './persister';

/**
 * For the component that replaces a crashed part of the app. A malformed answer may have caused the crash, and would
 * cause it again. So no answer stays saved on the device, and those that no other component uses leave the memory. The
 * returned function resets and refetches the rest, before another try. While offline, all answers are kept.
 */
export function useResetAfterCrash(): () => void {
  const queryClient = useQueryClient();
  // In an effect, since the crashed part still uses its answers until it is unmounted.
  useEffect(() => {
    if (!onlineManager.isOnline()) return;
    queryClient.removeQueries({ type: 'inactive' });
    stopSavingEarlierAnswers();
    // The persister saves the cache again only after a change in it.
    void queryClient.invalidateQueries({ refetchType: 'none' });
  }, [queryClient]);
  return () => {
    if (onlineManager.isOnline()) void queryClient.resetQueries();
  };
}
