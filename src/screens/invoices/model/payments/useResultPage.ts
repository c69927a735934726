import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { renewReads } from '@/screens/shared/renewReads';
import { isDecided, type PaymentKind, type PaymentStatus } from './paymentKinds';
import { useStartedPayments } from './useStartedPayments';

export const interval = 2000;

/** As long as a payment's own page reads it under this key, the follower leaves it to that page. */
export const makeResultKey = (paymentId: string) => ['payment-result', paymentId];

/** Never cached: an earlier answer may be outdated. */
export const makeResultQuery = <Answer>(paymentId: string, describe: (answer: Answer) => PaymentStatus) => ({
  queryKey: makeResultKey(paymentId),
  gcTime: 0,
  refetchInterval: ({ state: { data } }: { state: { data?: Answer } }) =>
    data !== undefined && isDecided(describe(data)) ? (false as const) : interval,
});

/** For the page that tells what has become of a payment. Nothing else tells it again. */
export function useResultPage(
  { outdated }: PaymentKind,
  paymentId: string,
  status: PaymentStatus | undefined,
): void {
  const queryClient = useQueryClient();
  const { update, end } = useStartedPayments();
  const note = useEffectEvent((isKnown: boolean) => {
    if (isKnown) {
      end(paymentId);
      renewReads(queryClient, outdated);
    } else update(paymentId, { isShown: true });
  });
  const isKnown = isDecided(status);
  useEffect(() => note(isKnown), [isKnown]);
}
