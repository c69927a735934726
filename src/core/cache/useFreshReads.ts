import { onlineManager, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

/**
 * For what shows in place of a crashed part: a malformed answer would crash it again, also after a restart. Answers
 * that nothing else shows are forgotten, here and on the device; the function forgets and asks for the others, too,
 * before another try. Without a network all are kept, as they couldn't be read again.
 */
export function useFreshReads(): () => void {
  const queryClient = useQueryClient();
  // Not sooner: the crashed part itself still counts as showing its answers while it is taken away.
  useEffect(() => {
    if (onlineManager.isOnline()) queryClient.removeQueries({ type: 'inactive' });
  }, [queryClient]);
  return () => {
    if (onlineManager.isOnline()) void queryClient.resetQueries();
  };
}
