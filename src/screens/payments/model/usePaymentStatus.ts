import { useQueryClient } from '@tanstack/react-query';
import { millisecondsInSecond } from 'date-fns/constants';
import { useState } from 'react';
import { useRead } from '@/api-client/scheme/useRead';
import { isFinal, type PaymentFacts, paymentKinds } from './paymentKinds';

/**
 * Asks the service what has become of a payment, every 2 seconds until the result is known. `PaymentFollower` and the page
 * with the result share the requests.
 */
export function usePaymentStatus(payment: PaymentFacts, enabled: boolean) {
  const queryClient = useQueryClient();
  const { data, dataUpdatedAt, error, refetch } = useRead({
    queryKey: ['payment-status', payment.id],
    // With the signal, a read ends when the customer leaves for the payment app. On the return a new one begins.
    queryFn: ({ signal }) => paymentKinds[payment.kind].read(payment, queryClient, signal),
    enabled,
    staleTime: 0,
    gcTime: 0,
    refetchInterval: ({ state }) => (isFinal(state.data) && !state.error ? false : 2 * millisecondsInSecond),
  });
  // An earlier answer may be about an earlier payment: those for the same agreement share their id.
  const [earlierAnswer] = useState(dataUpdatedAt);
  return { status: dataUpdatedAt === earlierAnswer ? undefined : data, error, refetch };
}
