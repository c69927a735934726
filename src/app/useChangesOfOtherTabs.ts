import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { onOutdatedInOtherTab } from '@/platform/otherTabs';
import { followChange } from '@/screens/shared/renewReads';

/** Reads anew what a change in another tab of the browser has outdated. */
export function useChangesOfOtherTabs(): void {
  const queryClient = useQueryClient();
  useEffect(
    () => onOutdatedInOtherTab((services) => void followChange(queryClient, services)),
    [queryClient],
  );
}
