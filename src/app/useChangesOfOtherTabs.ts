import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { onOutdatedInOtherTab } from '@/platform/otherTabs';
import { followChange } from '@/screens/shared/renewReads';

/** Refetches the queries that a change in another tab of the browser invalidates. */
export function useChangesOfOtherTabs(): void {
  const queryClient = useQueryClient();
  useEffect(
    () => onOutdatedInOtherTab((services) => void followChange(queryClient, services)),
    [queryClient],
  );
}
