import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { renewReads } from '@/screens/shared/renewReads';
import { subscriptionServices } from '../subscriptionServices';

/** For the pages with an eSIM's code: once they are left, another phone may have installed it. */
export function useRenewAfterScan(): void {
  const queryClient = useQueryClient();
  useEffect(() => () => renewReads(queryClient, subscriptionServices), [queryClient]);
}
