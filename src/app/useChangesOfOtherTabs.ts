import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { outdateReads } from '@/core/cache/outdateReads';
import { onOutdatedInOtherTab } from '@/platform/otherTabs';

/** Reads anew what a change in another tab of the browser has outdated. */
export function useChangesOfOtherTabs(): void {
  const queryClient = useQueryClient();
  useEffect(
    () => onOutdatedInOtherTab((services) => void outdateReads(queryClient, services)),
    [queryClient],
  );
}
