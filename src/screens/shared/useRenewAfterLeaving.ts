import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import type { ServiceName } from '@/api-client/serviceName';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { wait } from '@/core/wait';
import { renewReads } from './renewReads';

const interval = 2000;
const mostReads = 30;

/** For a customer who leaves a payment's page before its outcome is known: other pages would keep the old state. */
export function useRenewAfterLeaving(
  services: readonly ServiceName[],
  isKnown: boolean,
  readIsKnown: () => Promise<boolean>,
): void {
  const queryClient = useQueryClient();
  const follow = useEffectEvent(async (hasLoginEnded: () => boolean) => {
    if (isKnown) return;
    for (let reads = 0; reads < mostReads && !hasLoginEnded(); reads++) {
      if (await readIsKnown().catch(() => false)) {
        renewReads(queryClient, services);
        return;
      }
      await wait(interval);
    }
  });
  useEffect(() => {
    const hasLoginEnded = watchLoginEnd();
    return () => void follow(hasLoginEnded);
  }, []);
}
