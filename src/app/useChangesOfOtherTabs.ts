import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { refetchInThisTab } from '@/core/cache/refetchAfterChange';
import { onInvalidatedInOtherTab } from '@/platform/otherTabs';

/** Refetches the queries that a change in another tab of the browser invalidates. */
export function useChangesOfOtherTabs(): void {
  const queryClient = useQueryClient();
  useEffect(
    () => onInvalidatedInOtherTab((services) => void refetchInThisTab(queryClient, services)),
    [queryClient],
  );
}
