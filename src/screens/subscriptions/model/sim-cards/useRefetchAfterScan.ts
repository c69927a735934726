import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import { invalidatedBySubscriptionChange } from '../invalidatedBySubscriptionChange';

/**
 * For pages that show an eSIM's QR code. Another phone may have installed the eSIM by the time the page closes, so its
 * data is read again.
 */
export function useRefetchAfterScan(): void {
  const queryClient = useQueryClient();
  useEffect(() => () => refetchAfterChange(queryClient, invalidatedBySubscriptionChange), [queryClient]);
}
