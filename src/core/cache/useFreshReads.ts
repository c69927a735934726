import { onlineManager, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { stopSavingEarlierAnswers } from './neverSaved';

/**
 * For what shows in place of a crashed part: a malformed answer would crash it again, also after a restart. All answers
 * are forgotten on the device, and here those that nothing else shows; the function forgets and asks for the others,
 * too, before another try. Without a network all are kept, as they couldn't be read again.
 */
export function useFreshReads(): () => void {
  const queryClient = useQueryClient();
  // Not sooner: the crashed part itself still counts as showing its answers while it is taken away.
  useEffect(() => {
    if (!onlineManager.isOnline()) return;
    queryClient.removeQueries({ type: 'inactive' });
    stopSavingEarlierAnswers();
    // The cache is saved anew when something in it changes.
    void queryClient.invalidateQueries({ refetchType: 'none' });
  }, [queryClient]);
  return () => {
    if (onlineManager.isOnline()) void queryClient.resetQueries();
  };
}
